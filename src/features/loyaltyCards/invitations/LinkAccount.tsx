/*
 * Chooses between two layouts of the link invitation by the loyalty card type of the property.
 * Both receive the same card picture and the same action, which starts the linking. The popup can
 * also be opened to show the benefits alone, through a query parameter that is reset when it
 * closes.
 */
import builtInCards from '@edition/images/Points_Cards.png';
import { useEffect } from 'react';
import { startLinking } from '#/features/loyaltyCards/startLinking';
import { SoundManager } from '#/services/audio/soundManager';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { DefaultLinkAccount } from './DefaultLinkAccount';
import { SolenneLinkAccount } from './SolenneLinkAccount';

const { PARAM_RC_PROFILE_LINK_BENEFITS: BENEFITS_ONLY } = QueryParams;
/**
 * Typed as unknown so that the store's value can be tested as it is. A missing or unfamiliar type
 * is not in the set and gets the default layout.
 */
const SOLENNE_TYPES = new Set<unknown>(['solenne', 'pellmora']);

const Invitation = ({ navigation }: ModalProps) => {
  const { playerPropertyLoyaltyCardType, cardLinkPopupImage } = useAppSelector(({ properties }) => properties.data);
  const images = useAppSelector(({ app }) => app.assetsUrls.ImagesCdnBaseUrl);
  useEffect(() => SoundManager.onClick(), []);
  // If the parameter stayed set, the next ordinary opening would have no link button.
  useWhenClosed(Routes.LinkAccount, () => queryParamProxy.setQueryParams({ [BENEFITS_ONLY]: undefined }));

  // The property's own picture needs both its name and the base address: "base" and "card.png"
  // give "base/card.png". If either is missing, the built-in picture is used.
  const icon = cardLinkPopupImage && images ? { uri: `${images}/${cardLinkPopupImage}` } : builtInCards;
  const link = () => startLinking(navigation);
  // The default layout keeps its button in any case; the benefits-only parameter matters just for
  // the other one, and only as a real true, not as a text.
  if (!SOLENNE_TYPES.has(playerPropertyLoyaltyCardType)) return <DefaultLinkAccount icon={icon} onLink={link} />;
  return (
    <SolenneLinkAccount icon={icon} onLink={queryParamProxy.findParam(BENEFITS_ONLY) === true ? undefined : link} />
  );
};

/** Tells an unlinked player what linking brings, in the style of the property's loyalty programme. */
export const LinkAccount: ModalComponent = Object.assign(Invitation, {
  AsModalProps: { style: { paddingHorizontal: wp(8), paddingVertical: tabletPhone(wp(7), 0) } },
});
