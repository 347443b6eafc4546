/*
 * Chooses the pictures, currency mark and button of an inbox row. A table holds the defaults for
 * each message type, and a lookup then replaces the background or icon with pictures from a server
 * where the message or its action names them. VIP passes keep their defaults, and sneak peeks can
 * change only their icon. Defaults are spread into a new object and not written to, since all rows
 * of a type share one table entry.
 */
import coinsBackground from '@edition/images/Coins_Default.png';
import coinsIcon from '@edition/images/Coins_Mail_Icon.png';
import loyaltyIcon from '@edition/images/Loyalty_Mail_Icon.png';
import loyaltyBackground from '@edition/images/Message_Inbox_Loyalty_Promo.png';
import orangeButton from '@edition/images/Orange_Button.png';
import pinkButton from '@edition/images/Pink_Button.png';
import sneakPeekIcon from '@edition/images/SneakPeek/icon_sneak_peek.png';
import sneakPeekBackground from '@edition/images/SneakPeek/sneak_peek_background.png';
import coinMark from '@edition/images/Top_Bar_Assets/Coin_Icon.png';
import loyaltyMark from '@edition/images/Top_Bar_Assets/loyalty-icon.png';
import vipBackground from '@edition/images/VIP_Message_Assets/VIP_Message_Background.png';
import vipIcon from '@edition/images/VIP_Message_Assets/VIP_Message_Icon.png';
import type { PictureSource } from '#/components/image/Picture';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import type { InboxMessage } from '#/services/inbox/inboxTypes';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { actionArgument, getMessageType, type MessageType, messageTypes } from './messageType';

const { ORANGE, PINK } = BUTTON_STROKES;

/**
 * Widening the stroke to `string` lets this face and the pink one share one type, which the
 * table's `face` field relies on.
 */
const orange = { imageSource: orangeButton, textStroke: ORANGE as string };
export const pink = { imageSource: pinkButton, textStroke: PINK as string };

type MessageTypeEntry = {
  background?: PictureSource;
  icon: PictureSource;
  /** The currency icon before the amount. */
  mark?: { source: PictureSource; style: { width: number; height: number } };
  /** A row without a button has an arrow that opens the detail view. */
  button?: {
    face: typeof pink;
    text: 'COLLECT_BUTTON' | 'SNEAK_PEEK_BUTTON' | 'REDEEM_BUTTON' | 'BUY_BUTTON' | 'PLAY_BUTTON';
  };
};

/**
 * Width and height come from the same scaled size, so the icon stays square on each screen size.
 */
const mark = (source: PictureSource, size: number) => ({ source, style: { width: rf(size), height: rf(size) } });
const collect = { face: orange, text: 'COLLECT_BUTTON' } as const;

/**
 * The record type makes the compiler ask for an entry when a message type is added. PROMO has no
 * button, so its row gets the arrow.
 */
const messagesTypes: Record<MessageType, MessageTypeEntry> = {
  COINS: { background: coinsBackground, icon: coinsIcon, mark: mark(coinMark, 18), button: collect },
  LOYALTY: { background: loyaltyBackground, icon: loyaltyIcon, mark: mark(loyaltyMark, 30), button: collect },
  SNEAK_PEEK: {
    background: sneakPeekBackground,
    icon: sneakPeekIcon,
    button: { face: pink, text: 'SNEAK_PEEK_BUTTON' },
  },
  VIP_PASS: { background: vipBackground, icon: vipIcon, button: { face: pink, text: 'REDEEM_BUTTON' } },
  OFFER: { background: coinsBackground, icon: coinsIcon, button: { face: pink, text: 'BUY_BUTTON' } },
  GAME: { icon: coinsIcon, button: { face: pink, text: 'PLAY_BUTTON' } },
  PROMO: { icon: coinsIcon },
};

/** A row's images and button: its type's defaults, unless the message names its own images under `imagesUrl`. */
export const messageLook = (message: InboxMessage, imagesUrl: string | undefined): MessageTypeEntry => {
  const type = getMessageType(message);
  const builtIn = messagesTypes[type];
  // Returns before the message's own `background` and `icon` are read, so a pass that names
  // pictures still shows the built-in ones.
  if (type === messageTypes.VIP_PASS) return builtIn;
  if (type === messageTypes.SNEAK_PEEK) {
    const gameId = actionArgument(message);
    // The argument may list several games. "13" gives the icon of game 13, while "13,14" or an
    // empty argument keeps the general sneak peek icon.
    const isOneGame = gameId !== '' && !gameId.includes(',');
    return isOneGame ? { ...builtIn, icon: { uri: `${CdnImagePaths.SLOT_ICON_WEB}${gameId}.png` } } : builtIn;
  }
  // A missing or empty file name gives undefined, so that `??` below falls back to the default for
  // that picture alone. With an empty `imagesUrl`, "b.jpg" becomes "/inbox_messages/b.jpg".
  const served = (file?: string) => (file ? { uri: `${imagesUrl}/inbox_messages/${file}` } : undefined);
  return {
    ...builtIn,
    background: served(message.background) ?? builtIn.background,
    icon: served(message.icon) ?? builtIn.icon,
  };
};
