import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Dispatcher, GameInterface } from '#/features/gameHost/providers/GameInterface';
import { WebView } from '#/platform/webView';
import type { WebViewHandle, WebViewProps } from '#/platform/webView/types';
import { palette } from '#/theme/palette';
import type { NetEntConfig } from './netEntPage';
import { postMessagePatch } from './holderPage';

/** The props of every provider's view. */
export type GameViewProps = {
  gameId: string;
  game: GameInterface;
  /** Set while the game's page is mounted. */
  sender: Ref<Dispatcher>;
  /** The URL of the hosted game. */
  link: string | null;
  netEntConfig?: NetEntConfig;
  /** For a downloaded game: the session data that goes into its page's URL. */
  embedData: string | null;
  onLoaded: () => void;
  /** Called when the system has ended the game's page. */
  onLost: () => void;
  /** Called when a downloaded game's page fails to load. */
  onFailed: (problem: object) => void;
};

export type PostToPage = (page: WebViewHandle, message: string) => void;

type Props = Pick<GameViewProps, 'game' | 'sender' | 'onLoaded' | 'onLost'> &
  Pick<WebViewProps, 'source' | 'folder'> & {
    post: PostToPage;
    onFailed?: GameViewProps['onFailed'];
    /** For pages that wait for a start message. They signal themselves when they are ready to be shown. */
    onOpen?: (page: WebViewHandle) => void;
  };

/** The web view of a running game. Passes messages between the page and the game's adapter. */
export const GameFrame = ({ game, sender, source, folder, post, onOpen, onLoaded, onLost, onFailed }: Props) => {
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
      onLost={onLost}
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
