/*
 * Builds this edition's texts in two steps: the shared wording is filled with the operator's
 * names, then the entries that need other wording are replaced.
 */
import { propertyTextsOf } from '#/shared/assets/common/propertyTextsOf';

const texts = propertyTextsOf({
  venue: 'Vennagh',
  company: 'Vennagh Social Casino',
  card: 'Vennagh Tesselcard',
});

/**
 * The spread must come first, or the shared wording would overwrite the entries below. It is
 * shallow, so `REWARD_CENTER_PROFILE` and its `register_card` are spread again to keep their other
 * texts. `TIER_TITLES` is replaced whole: `Bronze` gives `Premier`, and `Premier` gives itself.
 */
export default {
  ...texts,
  LINK_CARD_OTP_CONSENTS: 'By linking your account, you agree to the Solenne by Vennagh Social Casino',
  REGISTER_CARD_OTP_CONSENTS: 'By signing up for a reward card, you agree to the Solenne by Vennagh Social Casino',
  LINK_ACCOUNT_DESCRIPTION: [
    'Elite+ linked players get unlimited access to the High Limit Room with exclusive content',
    'Access to exciting offers within the Rewards Center',
  ],
  LINK_ACCOUNT_ONBOARDING_TITLE: 'Do you already have a tesselcard?',
  LINK_ACCOUNT_ONBOARDING_SUBTITLE: 'Link your account to the Tesselcard to receive',
  TIER_TITLES: {
    Unlinked: 'Unlinked',
    Bronze: 'Premier',
    Silver: 'Platinum',
    Gold: 'Elite',
    Platinum: 'TRELK',
    Premier: 'Premier',
    Elite: 'Elite',
    TRELK: 'TRELK',
  },
  REWARD_CENTER_PROFILE: {
    ...texts.REWARD_CENTER_PROFILE,
    register_card: {
      ...texts.REWARD_CENTER_PROFILE.register_card,
      text: 'Create a Vennagh Tesselcard account online today! A card is required to reedem your Vennagh Social Casino Loyalty Points for real world offers.',
    },
  },
  TERMS_UPDATE_SCREEN_TEXT:
    'I confirm I am over the age of 18 & I agree to the Vennagh Social Casino Terms & Conditions.  I consent to receiving marketing & promotional material from Vennagh Social Casino & agree to  the Privacy Policy of The Vennagh Social Casino.',
};
