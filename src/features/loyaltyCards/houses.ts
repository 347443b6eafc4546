import { BuildConfig } from '#/shared/buildConfig';
import { BOOLEANS, GENERIC_PROPERTY } from '#/shared/constants';
import type { PropertyData } from '#/state/collections';

export type Houses = Pick<PropertyData, 'userProperty' | 'propertySelector'>;

export const showsPropertySelector = () => BuildConfig.SHOW_PROPERTY_SELECTOR === BOOLEANS.TRUE;

/** The player's own property id; for a player of the generic property, the id picked in the form. */
export const propertyInUse = ({ userProperty }: Houses, picked: string) =>
  userProperty === GENERIC_PROPERTY ? picked : String(userProperty ?? '');

/** The record of the property in use. It says whether a one-time password or a consent is required. */
export const houseInUse = (houses: Houses, picked: string) =>
  houses.propertySelector.find(({ propertyId }) => String(propertyId) === propertyInUse(houses, picked));
