/*
 * Connects the welcome bonus popup to its claim. A press plays the sounds and closes the popup,
 * and the closing then runs `collect`, so the button and other ways of closing share one path to
 * the server. After a payment the store is marked, the command is acknowledged and the coin sound
 * is played.
 */
import { useLeadingDebounce } from '#/components/button/useLeadingDebounce';
import { errorNotice } from '#/components/notices/errorNotice';
import { tellOfCoins } from '#/components/notices/tellOfCoins';
import { useNotification } from '#/components/notices/useNotification';
import { acknowledgeCommand, firstButtonAction } from '#/features/bonuses/popups/acknowledgeCommand';
import { finishPopup } from '#/features/bonuses/popups/finishPopup';
import { useOwnCommand } from '#/features/bonuses/popups/useOwnCommand';
import { SoundManager } from '#/services/audio/soundManager';
import { awaitPayment } from '#/services/http/awaitPayment';
import { useWhenClosed } from '#/services/navigation/useWhenClosed';
import { requestClearCommand } from '#/shared/appEventBus';
import { Routes } from '#/shared/routes';
import { setIsWelcomeBonusConsumed } from '#/state/consumables';
import { store, useAppSelector } from '#/state/store';
import { collectWelcomeBonus } from './collectWelcomeBonus';

const QUIET_MS = 1500;

/**
 * No claim is sent from here: `finishPopup` closes the popup, and the handler given to
 * `useWhenClosed` does the rest.
 */
const takeBonus = () => {
  SoundManager.onClick();
  SoundManager.playCoinSfx();
  finishPopup(Routes.WelcomeBonus);
};

/** The bonus is collected when its popup has gone, however it was closed. */
export const useWelcomeBonus = () => {
  const amount = useAppSelector(({ consumables }) => consumables.welcomeBonus);
  const command = useOwnCommand(Routes.WelcomeBonus, 'WELCOME_BONUS');
  const { addNotification } = useNotification();
  const debounce = useLeadingDebounce(QUIET_MS);

  const collect = async () => {
    // Cleared before the server answers, so this happens after a refusal too, whereas the
    // acknowledgement below waits for the payment.
    requestClearCommand(command);
    // With `||`, an empty error text also becomes undefined; `??` would pass the empty text on to
    // the notice.
    const paid = await awaitPayment(collectWelcomeBonus(), (refusal) =>
      addNotification(errorNotice(refusal?.error || undefined)),
    );
    // Without a payment the bonus stays unconsumed in the store and the command stays
    // unacknowledged.
    if (!paid) return;
    if (paid.isLate) tellOfCoins();
    store.dispatch(setIsWelcomeBonusConsumed(true));
    acknowledgeCommand(command, firstButtonAction(command));
    SoundManager.playCoinSfx();
  };
  useWhenClosed(Routes.WelcomeBonus, () => void collect());

  return { amount, onPress: () => debounce(takeBonus) };
};
