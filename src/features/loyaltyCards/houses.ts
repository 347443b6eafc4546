import { BuildConfig } from '../../shared/buildConfig';
import { BOOLEANS, GENERIC_PROPERTY } from '../../shared/constants';
import type { PropertyData } from '../../state/collections';

export type Houses = Pick<PropertyData, 'userProperty' | 'propertySelector'>;

export const showsPropertySelector = () => BuildConfig.SHOW_PROPERTY_SELECTOR === BOOLEANS.TRUE;

/** A player who belongs to a house always acts for it; any other for the one picked in the form. */
export const propertyInUse = ({ userProperty }: Houses, picked: string) =>
  userProperty === GENERIC_PROPERTY ? picked : String(userProperty ?? '');

/** The record that says whether a one-time password or a consent is needed. */
export const houseInUse = (houses: Houses, picked: string) =>
  houses.propertySelector.find(({ propertyId }) => String(propertyId) === propertyInUse(houses, picked));
