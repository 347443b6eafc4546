import coin from '@edition/images/Coin_Icon.png';
import loyalty from '@edition/images/loyalty-icon.png';
import type { ImageStyle, StyleProp } from 'react-native';
import { Picture } from '#/components/image/Picture';

type Props = { style: StyleProp<ImageStyle> };

/** The loyalty icon's picture has a transparent margin, which lies outside the icon's box. */
const WITHOUT_MARGIN = { transform: [{ scale: 1.4 }] };

export const CoinIcon = ({ style }: Props) => <Picture source={coin} style={style} />;

export const LoyaltyIcon = ({ style }: Props) => <Picture source={loyalty} style={[style, WITHOUT_MARGIN]} />;
