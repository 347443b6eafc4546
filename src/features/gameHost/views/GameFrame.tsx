import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '../../../platform/webView';
import type { WebViewHandle, WebViewProps } from '../../../platform/webView/types';
import { palette } from '../../../theme/palette';
import type { Dispatcher, GameInterface } from '../providers/GameInterface';
import type { NetEntConfig } from './netEntPage';
import { postMessagePatch } from './holderPage';

/** What the host hands to the view of every provider. */
export type GameViewProps = {
  gameId: string;
  game: GameInterface;
  /** Filled while the game has a page. */
  sender: Ref<Dispatcher>;
  /** Where the server has the game. */
  link: string | null;
  netEntConfig?: NetEntConfig;
  /** For a game on the device: what the address of its page says of the player's session. */
  embedData: string | null;
  onLoaded: () => void;
  /** The page of a game on the device cannot be loaded. */
  onFailed: (problem: object) => void;
};

export type PostToPage = (page: WebViewHandle, message: string) => void;

type Props = Pick<GameViewProps, 'game' | 'sender' | 'onLoaded'> &
  Pick<WebViewProps, 'source' | 'folder'> & {
    post: PostToPage;
    onFailed?: GameViewProps['onFailed'];
    /** For pages that begin only when they are told to: they say themselves when they can be seen. */
    onOpen?: (page: WebViewHandle) => void;
  };

/** The page of a running game: what it says goes to the game's adapter, and back. */
export const GameFrame = ({ game, sender, source, folder, post, onOpen, onLoaded, onFailed }: Props) => {
  const page = useRef<WebViewHandle>(null);
  useImperativeHandle(sender, () => (message: string) => page.current && post(page.current, message), [post]);
  return (
    <WebView
      ref={page}
      isGame
      source={source}
      folder={folder}
      style={styles.page}
      onMessage={(data) => game.messageHandle({ nativeEvent: { data } })}
      onLoadEnd={(problem) => {
        if (problem) onFailed?.(problem);
        page.current?.inject(postMessagePatch);
        if (page.current && onOpen) onOpen(page.current);
        else onLoaded();
      }}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.common[0] } });
