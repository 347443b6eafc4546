import { IS_IOS } from '#/platform/device/platformChecks';
import { DefaultGames } from './DefaultGames';
import { GameFrame, type GameViewProps, type PostToPage } from './GameFrame';

const post: PostToPage = ({ postMessage }, message) => postMessage(message);

/** On iOS this provider's games are loaded directly, not in an iframe. */
export const Ainsworth = (props: GameViewProps) => {
  const { link, game, sender, onLoaded, onLost } = props;
  if (!IS_IOS || !link) return <DefaultGames {...props} />;
  return (
    <GameFrame source={{ uri: link }} post={post} game={game} sender={sender} onLoaded={onLoaded} onLost={onLost} />
  );
};
