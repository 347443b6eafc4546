import type { ReactNode } from 'react';
import { Keyboard, Pressable, View, type ViewStyle } from 'react-native';
import { generateRender } from '../../shared/editions';

type Props = { style?: ViewStyle; children?: ReactNode };

const DefaultTermsModalButton = (props: Props) => <View {...props} />;

const PlixTermsModalButton = (props: Props) => <Pressable {...props} accessible={false} onPress={Keyboard.dismiss} />;

/** The body of a framed dialog. */
export const TermsModalButton = generateRender({ default: DefaultTermsModalButton, plix: PlixTermsModalButton });
