/*
 * Asks the player to link a card before going on to the reward centre. The close button leads on
 * to the reward centre and the link button starts the linking, but both first pass through the
 * same closing routine. That routine closes the popup, resets the onboarding step, records the
 * onboarding as seen and only then runs the chosen action.
 */
import cards from '@edition/images/QRB_Cards.png';
import linkButton from '@edition/images/Rewards_Center_Assets/Link_Button.png';
import glow from '@edition/images/Shop_VIP_Divider_Glows.png';
import { StyleSheet, View } from 'react-native';
import { PictureButton } from '#/components/button/PictureButton';
import { CloseButton } from '#/components/frames/CloseButton';
import { Picture } from '#/components/image/Picture';
import { useNotification } from '#/components/notices/useNotification';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import { startLinking } from '#/features/loyaltyCards/startLinking';
import { useLinkBonus } from '#/features/loyaltyCards/useLinkBonus';
import { rewardCenterEntryMiddleware } from '#/features/rewardCenter/public';
import { closePopup } from '#/services/navigation/closePopup';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import type { ModalComponent, ModalProps } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { numberWithCommas } from '#/shared/numberFormat';
import { Routes } from '#/shared/routes';
import { ONBOARDING_FLOWS, onboardingSeen, setOnboardingStep } from '#/state/onboarding';
import { store } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { invitationStyles } from './invitationStyles';

/** Either button ends the onboarding; a press while the popup slides out does nothing. */
const finishOnboarding = (goOn: () => void) => {
  if (!isPopupOpen(Routes.LinkCardOnboarding)) return;
  // Closing comes first because the guard above looks at the popup: a second press then returns
  // early and cannot run goOn again.
  closePopup(Routes.LinkCardOnboarding);
  store.dispatch(setOnboardingStep(''));
  // Read from the store at the time of the press, as this function is no component and cannot use
  // a selector hook.
  const { playerId } = store.getState().playerInfo;
  // The mark is kept per player. Without an id nothing is recorded, yet the popup still closes and
  // the chosen action still runs.
  if (playerId) store.dispatch(onboardingSeen({ playerId, onboarding: ONBOARDING_FLOWS.REWARD_CENTER }));
  // Last, so that the next screen opens over a closed popup and with the onboarding already
  // settled.
  goOn();
};

/**
 * Draws its own close button, and the modal's is hidden through hideCloseButton below. A close
 * that went past finishOnboarding would neither record the onboarding nor lead on to the reward
 * centre.
 */
const CardQuestion = ({ navigation }: ModalProps) => {
  // Taken here because hooks may not be called in a press handler, where the reward centre's entry
  // step needs it.
  const notificationContext = useNotification();
  // Without a bonus the subtitle is left out, and the band with the cards grows into the free
  // height.
  const bonus = useLinkBonus();
  return (
    <>
      <CloseButton
        isBackKey
        style={useThemeContext().JSModal.CloseButton}
        onPress={() => finishOnboarding(() => void rewardCenterEntryMiddleware({ navigation, notificationContext }))}
      />
      <View style={invitationStyles.column}>
        <GradientText textShadow style={styles.title}>
          {getText('LINK_ACCOUNT_ONBOARDING_TITLE').toUpperCase()}
        </GradientText>
        <View style={styles.band}>
          <Picture source={glow} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <Picture source={cards} style={invitationStyles.cards} />
        </View>
        {bonus && (
          <FontText
            style={invitationStyles.subtitle}
          >{`${getText('LINK_ACCOUNT_ONBOARDING_SUBTITLE')} ${numberWithCommas(bonus.amount)} ${bonus.currency}`}</FontText>
        )}
        <PictureButton
          source={linkButton}
          label={getText('LINK')}
          style={invitationStyles.button}
          onPress={() => finishOnboarding(() => startLinking(navigation))}
        />
      </View>
    </>
  );
};

/** Asks a player without a linked card for one, on the second visit to the reward centre. */
export const LinkCardOnboarding: ModalComponent = Object.assign(CardQuestion, {
  hideCloseButton: true,
  AsModalProps: { style: { paddingHorizontal: wp(12), paddingVertical: tabletPhone(hp(15), 0) } },
});

/**
 * The band takes the height left between title and button. The glow fills it completely and is
 * drawn before the cards, so it lies behind them.
 */
const styles = StyleSheet.create({
  title: { fontSize: rf(17), fontWeight: '700' },
  band: { flex: 1, alignSelf: 'stretch', alignItems: 'center', marginTop: rf(6) },
});
