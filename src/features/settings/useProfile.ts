import { useEffect, useRef, useState } from 'react';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import { SoundManager } from '../../services/audio/soundManager';
import { BOOLEANS } from '../../shared/constants';
import { oneAtATime } from '../../state/oneAtATime';
import { PlayerAccountService, type PlayerProfile } from '../accounts/public';

/** The switch moves at once, and back unless the server agrees. */
const saveEmailOptIn = oneAtATime(async (isOn: boolean, show: () => void, undo: () => void) => {
  SoundManager.onClick();
  show();
  const result = await PlayerAccountService.updatePlayerProfile({ emailOptIn: isOn ? BOOLEANS.YES : BOOLEANS.NO });
  if (result?.success) MetricsFacade.sendEvent(EVENT_TYPES.SETTINGS_PROMO_EMAIL_TOGGLE, { status: isOn });
  else undo();
});

/** The player's profile, asked for when the settings open, with what the player has changed since. */
export const useProfile = () => {
  const [answer, setAnswer] = useState<{ profile?: PlayerProfile }>();
  // Apart from the answer, which may be older and come later.
  const [newEmail, setEmail] = useState<string>();
  const [newOptIn, setOptIn] = useState<boolean>();
  const request = useRef<Promise<PlayerProfile | undefined>>(undefined);

  useEffect(() => {
    request.current = PlayerAccountService.getPlayerProfile();
    void request.current.then((profile) => setAnswer({ profile }));
  }, []);

  const emailOptIn = newOptIn ?? answer?.profile?.emailOptIn ?? false;
  return {
    /** Also true when the request has failed. */
    isProfileAnswered: answer !== undefined,
    casinoId: answer?.profile?.casinoId,
    email: newEmail ?? answer?.profile?.email,
    emailOptIn,
    setEmail,
    async waitForProfile() {
      const profile = await request.current;
      return { ...profile, email: newEmail ?? profile?.email };
    },
    toggleEmailOptIn: () =>
      void saveEmailOptIn(
        !emailOptIn,
        () => setOptIn(!emailOptIn),
        () => setOptIn(newOptIn),
      ),
  };
};
