/*
 * Lays out a one-step form and, while a request runs, dims it and shows a spinner over the same
 * screen. The field texts are not passed up as values: on submit, the caller's `onSubmit` gets a
 * reader that looks up each text in the store's `formInfo` by field id. The caller owns
 * `isSending`, and the dimmed form stays mounted, so it is still there when the request ends.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Form } from '#/components/forms/Form';
import type { FormInputDescriptor } from '#/components/forms/types';
import { Loading } from '#/components/notices/Loading';
import { store } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';

type Props = Pick<ComponentProps<typeof Form>, 'serverResponse' | 'inputFieldStyle' | 'textAreaStyle'> & {
  fields: FormInputDescriptor[];
  submitButtonText: string;
  /** `entered` returns a field's text by its id. */
  onSubmit: (entered: (id: string) => string) => unknown;
  isSending: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * Reads the store when it is called, not at render, so a submit sees the latest text. A field
 * without an entry or a value gives an empty string, never undefined.
 */
const entered = (id: string) => (store.getState().formInfo[id]?.value as string | undefined) ?? '';

/** A single-step form below the settings header. */
export const SettingsForm = ({ fields, submitButtonText, onSubmit, isSending, style, ...rest }: Props) => (
  <View style={[styles.screen, style]}>
    <View style={[styles.form, isSending && styles.dimmed]}>
      <Form
        {...rest}
        hideTopBar
        hideBackgroungImage
        customButton
        formStyle={styles.fields}
        layout={{ header: {}, steps: [{ formInputList: fields, submitButtonText }] }}
        next={() => void onSubmit(entered)}
      />
    </View>
    {isSending && <Loading loading containerStyle={styles.spinner} />}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: rf(6) },
  form: { flex: 1 },
  dimmed: { opacity: 0.4 },
  fields: { paddingTop: tabletPhone(tabletSize(10, 4), rf(6)), gap: rf(4) },
  spinner: { top: 0 },
});
