import { type ImageStyle, Pressable, type StyleProp, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture, type PictureSource } from '#/components/image/Picture';
import { ACTION_COMMANDS_EVENT_TYPE, ACTION_COMMANDS_TYPE } from '#/shared/ActionCommandsConstants';
import { sendCommandRequest } from '#/shared/appEventBus';

export type LinkOptionProps = {
  /** The buttons belong to an action command, so each press is reported to the server. */
  isActionCommand?: boolean;
  /** That command's modal type. */
  modalType?: unknown;
  onDisplayAction?: unknown;
  /** Overrides the default size, a third of the row. */
  linkButtonStyles?: StyleProp<ImageStyle>;
};

type Props = LinkOptionProps & {
  source: PictureSource;
  /** The text that is drawn in the picture. */
  label: string;
  disabled?: boolean;
  onPress: () => void;
};

/** Reports the guest's choice to the server, if the buttons belong to an action command. */
export const sendLinkEvent = (
  { isActionCommand, modalType, onDisplayAction }: LinkOptionProps,
  event: keyof typeof ACTION_COMMANDS_EVENT_TYPE,
) => {
  if (isActionCommand)
    sendCommandRequest(ACTION_COMMANDS_TYPE.SUBMIT_EVENT_REQUEST, { event, modalType, onDisplayAction });
};

export const LinkButton = ({ linkButtonStyles, source, label, disabled = false, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={dimWhenPressed([!linkButtonStyles && styles.third, disabled && styles.dimmed])}
  >
    <Picture source={source} style={[styles.picture, linkButtonStyles]} />
  </Pressable>
);

const styles = StyleSheet.create({
  third: { width: '33%' },
  dimmed: { opacity: 0.5 },
  picture: { width: '100%', aspectRatio: 6 },
});
