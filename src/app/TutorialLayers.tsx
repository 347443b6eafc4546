import { useEffect } from 'react';
import { deactivateTutorial } from '#/features/actionCommands/public';
import { MISSIONS_GAMEPLAY_STATUS } from '#/shared/MissionsConstants';
import { clearOnboarding, setTutorialPlayer } from '#/state/onboarding';
import type { RootState } from '#/state/slices';
import { store, useAppSelector } from '#/state/store';
import { Guarded } from './Guarded';
import { lateScreen } from './navigation/lateScreen';

const OnboardingLayer = lateScreen('actionCommands', 'OnboardingLayer');
const MissionsTutorialLayer = lateScreen('actionCommands', 'MissionsTutorialLayer');

const endOnboarding = () => void store.dispatch(clearOnboarding());

const selectPlayer = ({ token, playerInfo: { playerId } }: RootState) =>
  token.token && playerId ? playerId : undefined;

/**
 * Whether to mount the missions tutorial. It stays mounted while hidden, to wait for the mission's game. False while
 * the stored step belongs to another player.
 */
const selectMissionsTutorial = (state: RootState) =>
  state.tutorial.playerId === selectPlayer(state) &&
  (state.tutorial.activeTutorial ||
    state.missions.missionsFeature.missionsGameplayStatus === MISSIONS_GAMEPLAY_STATUS.TUTORIAL);

/** The tutorials' overlays, mounted only for a player who is in one. */
export const TutorialLayers = () => {
  const isOnboarding = useAppSelector(({ currentOnboarding: { ftueStep, position } }) => Boolean(ftueStep || position));
  const isInMissionsTutorial = useAppSelector(selectMissionsTutorial);
  const playerId = useAppSelector(selectPlayer);
  useEffect(() => {
    if (playerId) store.dispatch(setTutorialPlayer(playerId));
  }, [playerId]);

  return (
    <>
      {isOnboarding && (
        <Guarded onFailure={endOnboarding}>
          <OnboardingLayer />
        </Guarded>
      )}
      {isInMissionsTutorial && (
        <Guarded onFailure={deactivateTutorial}>
          <MissionsTutorialLayer />
        </Guarded>
      )}
    </>
  );
};
