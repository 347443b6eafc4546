/*
 * Shows a hosted game inside an iframe of a generated page, or reports the game as unavailable
 * when the server gave no link.
 */
import { useEffect } from 'react';
import { onGameUnavailable } from '#/features/gameHost/onGameUnavailable';
import { GameFrame, type GameViewProps, type PostToPage } from './GameFrame';
import { holderPage, postToGame } from './holderPage';

const post: PostToPage = (page, message) => page.inject(postToGame(message));

/**
 * Renders nothing. The report is made in an effect, as rendering must have no side effects.
 */
const NoGame = ({ gameId }: { gameId: string }) => {
  useEffect(() => onGameUnavailable(gameId), [gameId]);
  return null;
};

/** A server-hosted game, in an iframe of our holder page. */
export const DefaultGames = ({ link, gameId, game, sender, onLoaded, onLost }: GameViewProps) =>
  link ? (
    <GameFrame
      source={{ html: holderPage(link) }}
      post={post}
      game={game}
      sender={sender}
      onLoaded={onLoaded}
      onLost={onLost}
    />
  ) : (
    <NoGame gameId={gameId} />
  );
