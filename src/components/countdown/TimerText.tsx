import type { StyleProp } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { RichText } from '#/components/text/RichText';
import { StrokedText } from '#/components/text/StrokedText';
import { palette } from '#/theme/palette';
import type { TextLook } from '#/theme/themeStyles';
import type { timerGenerateRender } from './timerGenerateRender';

type Props = {
  look: ReturnType<typeof timerGenerateRender>;
  style?: StyleProp<TextLook>;
  strokeColor?: string;
  isTimeInDanger: boolean;
  children: string;
};

/** Pure red is unreadable on the top bar's dark frame. */
const DANGER = { text: '#fae465', rim: '#9d2315', inBar: '#ff9a8a' };

/** A countdown's text in one of its looks: plain in a bar, outlined on cards. */
export const TimerText = ({ look, style, strokeColor = 'transparent', isTimeInDanger, children }: Props) => {
  if (look === 'DEFAULT')
    return <RichText style={[style, isTimeInDanger && { color: DANGER.inBar }]}>{children}</RichText>;
  const isDanger = look === 'MISSION_CARD_TIMER_DANGER';
  return (
    <StrokedText strokeWidth={0.5} strokeColor={isDanger ? DANGER.rim : strokeColor}>
      <FontText style={[style, { color: isDanger ? DANGER.text : palette.common[1] }]}>{children}</FontText>
    </StrokedText>
  );
};
