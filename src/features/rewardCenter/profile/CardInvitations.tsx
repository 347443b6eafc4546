/*
 * Builds the profile tab of a player without a linked card, from framed invitations and a line
 * that leads to the benefits. The invitation to register appears only with `enableOrderCard`,
 * while the one to link a card is there in either case. The words come from one copy record, and
 * presses go out through the handlers in the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { FontText } from '#/components/text/FontText';
import { PrimaryButton } from '#/features/rewardCenter/components/PrimaryButton';
import { getCopy } from '#/services/texts/getCopy';
import { getText } from '#/services/texts/getText';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { ProfileCardFrame } from './ProfileCardFrame';
import { profileStyles } from './profileStyles';
import type { TabProps } from './useRewardCenterProfile';

/** The profile of a player without a linked card: register one, link one, or see the benefits. */
export const CardInvitations = ({ copys, enableOrderCard, rewardCenterAssets: assets, ...handlers }: TabProps) => {
  const { ProfileFooterLink } = useThemeContext().RewardCenter;
  // Falsy copy becomes undefined, so the panels still render without it, with blank words but with
  // their buttons in place.
  const texts = getCopy('REWARD_CENTER_PROFILE', copys) || undefined;
  // A plain function that returns elements, not a component. A component defined in here would be
  // a new type at each render, and React would remount everything inside it.
  const panel = (words: { title?: string; text?: string } | undefined, button: ReactNode) => (
    <ProfileCardFrame isLinked={false} frameAsset={assets.REWARD_CENTER_PROFILE_FRAME_CARD}>
      <FontText weight={600} style={profileStyles.heading}>
        {words?.title}
      </FontText>
      <FontText style={profileStyles.small}>{words?.text}</FontText>
      {button}
    </ProfileCardFrame>
  );

  // In the last line, `trimEnd` and the space before the second text keep the underline off the
  // gap: 'Click here ' and 'to see more' read 'Click here to see more', with only 'Click here'
  // underlined.
  return (
    <View style={profileStyles.tab}>
      <View style={profileStyles.cards}>
        {enableOrderCard &&
          panel(
            texts?.register_card,
            <PrimaryButton
              label={texts?.register_card?.button ?? ''}
              width={BUTTON_WIDTH}
              onPress={handlers.handleRegisterRewardCard}
            />,
          )}
        {panel(
          texts?.link_card,
          <PictureButton
            label="Link card"
            source={assets.REWARD_CENTER_PROFILE_LINK_BUTTON}
            onPress={handlers.handleLinkAccountForm}
            style={styles.link}
          />,
        )}
      </View>
      <FontText style={profileStyles.heading}>
        <FontText weight={600} style={[styles.underlined, ProfileFooterLink]} onPress={handlers.handleCheckBenefits}>
          {getText('LINK_OR_REGISTER_BENEFITS_CLICK_HERE').trimEnd()}
        </FontText>
        {` ${getText('LINK_OR_REGISTER_BENEFITS_CHECK')}`}
      </FontText>
    </View>
  );
};

/**
 * Shared by both buttons, so that they match. It must stay above `styles`, which reads it while
 * the module loads.
 */
const BUTTON_WIDTH = rf(105);

/**
 * The link button's height follows from its width: a width of 100 gives a height of 31.
 */
const styles = StyleSheet.create({
  link: { width: BUTTON_WIDTH, height: BUTTON_WIDTH * 0.31 },
  underlined: { textDecorationLine: 'underline' },
});
