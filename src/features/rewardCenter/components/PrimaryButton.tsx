/*
 * Wraps the shared button so that one number sets its whole size.
 */
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { Button } from '#/components/button/Button';
import { legible } from '#/features/rewardCenter/rewardLooks';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';

/**
 * A `width` of 200 gives a height of 62 and a font size of 22, which then goes through `legible`.
 */
type Props = { label: string; width: number; onPress: () => void };

/** The primary button, with its height and font size scaled to `width`. */
export const PrimaryButton = ({ label, width, onPress }: Props) => (
  <Button
    label={label}
    imageSource={primaryButton}
    imageStyle={{ width, height: width * 0.31 }}
    textStyle={{ fontSize: legible(width * 0.11), textTransform: 'uppercase' }}
    textStroke={BUTTON_STROKES.PRIMARY}
    onPress={onPress}
  />
);
