import type { ReactNode } from 'react';
import { type GestureResponderEvent, Keyboard, Pressable, View, type ViewStyle } from 'react-native';
import { generateRender } from '#/shared/editions';

type Props = { style?: ViewStyle; children?: ReactNode };

const FIELDS = new Set<unknown>(['INPUT', 'TEXTAREA']);

/** Dismisses the keyboard, except for presses on inputs, which also bubble up to here in a browser. */
const hideKeyboard = ({ target }: GestureResponderEvent) => {
  if (!FIELDS.has((target as { tagName?: unknown } | null)?.tagName)) Keyboard.dismiss();
};

const DefaultTermsModalButton = (props: Props) => <View {...props} />;

const PlixTermsModalButton = (props: Props) => (
  <Pressable {...props} accessible={false} tabIndex={-1} onPress={hideKeyboard} />
);

/** Despite its name, the body of a framed dialog. In plix a press on it puts the keyboard away. */
export const TermsModalButton = generateRender({ default: DefaultTermsModalButton, plix: PlixTermsModalButton });
