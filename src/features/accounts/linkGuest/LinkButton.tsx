import { type ImageStyle, Pressable, type StyleProp, StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '../../../components/image/Picture';
import { ACTION_COMMANDS_EVENT_TYPE } from '../../../shared/ActionCommandsConstants';
import { AppEventBus, EVENT_EMITTER_TYPE } from '../../../shared/appEventBus';

export type LinkOptionProps = {
  /** The buttons answer a command of the server, which wants to hear of each press. */
  isActionCommand?: boolean;
  /** Of that command. */
  modalType?: unknown;
  onDisplayAction?: unknown;
  /** A size of their own in place of a third of the row. */
  linkButtonStyles?: StyleProp<ImageStyle>;
};

type Props = LinkOptionProps & {
  source: PictureSource;
  /** What is written on the picture. */
  label: string;
  event: keyof typeof ACTION_COMMANDS_EVENT_TYPE;
  disabled?: boolean;
  onPress: () => void;
};

export const LinkButton = ({
  isActionCommand = false,
  modalType,
  onDisplayAction,
  linkButtonStyles,
  source,
  label,
  event,
  disabled = false,
  onPress,
}: Props) => {
  const press = () => {
    if (isActionCommand)
      AppEventBus.emit(EVENT_EMITTER_TYPE.ACTION_COMMANDS, {
        actionType: 'SUBMIT_EVENT_REQUEST',
        data: { event: ACTION_COMMANDS_EVENT_TYPE[event], modalType, onDisplayAction },
      });
    onPress();
  };
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [!linkButtonStyles && styles.third, (pressed || disabled) && styles.dimmed]}
    >
      <Picture source={source} style={[styles.picture, linkButtonStyles]} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  third: { width: '33%' },
  dimmed: { opacity: 0.5 },
  picture: { width: '100%', aspectRatio: 6 },
});
