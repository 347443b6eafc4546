/** An operator's names for its venue, its company and its loyalty card. */
type Names = { venue: string; company: string; card: string };

/** A casino's texts, in the wording that all editions share. The operator's texts file uses the same names. */
export const propertyTextsOf = ({ venue, company, card }: Names) => ({
  AVAILABLE_BALANCE: 'Available Balance:',
  MY_USER_ID: 'My ID',
  MEMBER_ID: 'Member ID',
  SETTINGS_COPYRIGHT: '',
  VIP: 'High Limit',
  PROMOTIONAL_EMAILS: `Allow ${venue} To Send You Promotional Emails`,
  COINS_NAME: 'Loyalty Points',
  COMPANY: company,
  TESSELCARD: card,
  LINK_CARD_OTP_CONSENTS: `By linking your account, you agree to the ${company}`,
  REGISTER_CARD_OTP_CONSENTS: `By signing up for a reward card, you agree to the ${company}`,
  LINK_CARD_TITLE: `Link your ${card}`,
  LINK_CARD_SUBTITLE: `Link your ${card} and gain access to exclusive Member benefits!`,
  LINK_CARD_SIGNUP: 'No Card?',
  LINK_CARD_SIGNUP_CTA: 'SIGNUP NOW!',
  LINK_ACCOUNT_SUBTITILE: `Link your ${card} and gain access to exclusive benefits:`,
  LINK_ACCOUNT_DESCRIPTION: [
    'Linked players get access to the High Limit Room with exclusive content',
    'Access to exciting offers within the Rewards Center',
  ],
  LINK_ACCOUNT_ONBOARDING_TITLE: `Do you already have a ${card}?`,
  LINK_ACCOUNT_ONBOARDING_SUBTITLE: `Link your account to the ${card} to receive`,
  /** By the back-end's name for the tier and by the title itself. */
  TIER_TITLES: {
    Unlinked: 'Unlinked',
    Bronze: 'Bronze',
    Silver: 'Silver',
    Gold: 'Gold',
    Platinum: 'Platinum',
    Diamond: 'Diamond',
  } as Record<string, string>,
  CHALLENGE_PICKER_TEXT: 'Click on a vault to reveal your reward',
  ADBLOCK_TITLE: 'Ad blocker detected!',
  ADBLOCK_DESCRIPTION: [
    'Ad Blockers can stop our games from loading.',
    'Please disable your ad blocker and refresh the page for a better experience!',
  ],
  GENERIC_LOGIN_ERROR_TITLE: 'Unable to log in',
  GENERIC_LOGIN_ERROR_MESSAGE: 'Login failed. Please contact support',
  FACEBOOK_LOGIN_ERROR: 'You must share your email address to log in with Facebook. Please try again.',
  FACEBOOK_ACCEPT_PERMISSION: 'You must accept Facebook email permissions to continue. Try again.',
  GOOGLE_LOGIN_ERROR: 'You must enter your Google credentials to log in with Google. Please try again.',
  GOOGLE_PLAY_SERVICE_ERROR: 'Play Services are not available or outdated.',
  APPLE_LOGIN_ERROR: 'You must enter your Apple credentials to log in with Apple. Please try again.',
  APPLE_LOGIN_UPDATE_ERROR: 'Please update your Operating System to the latest version in order to use Apple Login.',
  REWARD_CENTER_PROFILE: {
    register_card: {
      title: `NEED A ${card.toUpperCase()}?`,
      text: `Create a ${card} account online today! A card is required to redeem your ${company} Loyalty Points for real world offers.`,
      button: 'REGISTER',
    },
    link_card: {
      title: `LINK YOUR ${card.toUpperCase()}`,
      text: `Link your ${card} account to ${company} to redeem your Loyalty Points for exciting real world offers!`,
    },
  },
  TERMS_UPDATE_SCREEN_TEXT: `I confirm I am over the age of 18 & I agree to the ${company} Terms & Conditions. I consent to receiving marketing & promotional material from ${company} & agree to the Privacy Policy of ${company}.`,
  PROPERTY_SELECTOR: 'Select Your Property',
  PUSH_NOTIFICATION_TIME_BONUS_READY: '🤑 Your Free Coins Are Ready! 💰',
  PUSH_NOTIFICATION_TIME_BONUS_LOGIN: 'Log in and collect your Time Bonus now!',
  PUSH_NOTIFICATION_CHALLENGE_ENDS: '⏰ HURRY, your Challenge ends soon! ⏰',
  PUSH_NOTIFICATION_CHALLENGE_FILL:
    'Play your favourite slots and fill up the Challenge Bar before time runs out to earn a SPECIAL BONUS!',
  PUSH_NOTIFICATION_TIME_RUNNING_OUT: '⏳ QUICK, time is running out! ⏳',
  PUSH_NOTIFICATION_SPIN_AND_WIN:
    'Spin the reels in any slot game and fill up the Spin & Win Bar before time runs out to earn a SPECIAL BONUS!',
  FAVORITES_REQUIRED_LEVEL: 'Level up to level 3 to unlock this feature',
});
