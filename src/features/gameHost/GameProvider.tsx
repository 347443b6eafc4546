import { useEffect, useState } from 'react';
import { useAppState } from '#/features/start/public';
import { keepAwake } from '#/platform/keepAwake';
import { GameArea } from './GameArea';
import { GameLoading } from './GameLoading';
import { reportBrokenFiles } from './reportBrokenFiles';
import type { OpenGame } from './readInitGame';
import { SneakPeekTimer } from './SneakPeekTimer';
import { SkipTutorialButton } from './tutorial/SkipTutorialButton';
import { useGame } from './useGame';

/** After a return from the background, the page is shown after this time even if it has not loaded. */
const RETURN_MS = 2000;

/** Renders a running game. The page is unmounted while the app is in the background, and reloaded on return. */
export const GameProvider = ({ gameId }: { gameId: string }) => {
  const appState = useAppState();
  const { opened, isAway, sender, onLost } = useGame(gameId, appState);
  const [shown, setShown] = useState<OpenGame>();

  const isReturn = appState.prev !== '';
  useEffect(() => {
    if (!isReturn || !opened) return undefined;
    const timer = setTimeout(() => setShown(opened), RETURN_MS);
    return () => clearTimeout(timer);
  }, [isReturn, opened]);
  useEffect(() => (isAway ? undefined : keepAwake()), [isAway]);

  return (
    <GameArea>
      {opened && (
        <opened.View
          {...opened}
          sender={sender}
          onLoaded={() => setShown(opened)}
          onLost={onLost}
          onFailed={(problem) => reportBrokenFiles(gameId, problem)}
        />
      )}
      <SkipTutorialButton />
      <SneakPeekTimer />
      {(!opened || shown !== opened) && <GameLoading gameId={gameId} />}
    </GameArea>
  );
};
