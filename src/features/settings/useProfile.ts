import { useEffect, useRef, useState } from 'react';
import { PlayerAccountService, type PlayerProfile } from '#/features/accounts/public';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { SoundManager } from '#/services/audio/soundManager';
import { BOOLEANS } from '#/shared/constants';
import { oneAtATime } from '#/state/oneAtATime';
import { useAppSelector } from '#/state/store';
import { selectIsGuest } from './selectIsGuest';

/** An optimistic update: undone unless the server confirms it. */
const saveEmailOptIn = oneAtATime(async (isOn: boolean, show: () => void, undo: () => void) => {
  SoundManager.onClick();
  show();
  const result = await PlayerAccountService.updatePlayerProfile({ emailOptIn: isOn ? BOOLEANS.YES : BOOLEANS.NO });
  if (result?.success) MetricsFacade.sendEvent(EVENT_TYPES.SETTINGS_PROMO_EMAIL_TOGGLE, { status: isOn });
  else undo();
});

/** The player's profile, fetched when the settings open, with the player's later changes applied. */
export const useProfile = () => {
  const [answer, setAnswer] = useState<{ profile?: PlayerProfile }>();
  // Kept separately, so that a late profile reply cannot overwrite them.
  const [newEmail, setEmail] = useState<string>();
  const [newOptIn, setOptIn] = useState<boolean>();
  const request = useRef<Promise<PlayerProfile | undefined>>(undefined);

  const isGuest = useAppSelector(selectIsGuest);

  useEffect(() => {
    request.current = PlayerAccountService.getPlayerProfile();
    void request.current.then((profile) => setAnswer({ profile }));
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a guest can become a member while this is open
  }, [isGuest]);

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
