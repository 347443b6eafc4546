/*
 * Shows one step of a layout at a time: top bar, scrolling fields, the parent's response and the
 * button. `useForm` decides which step is shown, whether it is complete and what a press does; the
 * component itself keeps no more than the references to its inputs. Values go from a field through
 * `emitInput` into `formInfo` in the store, tagged with the field's verdict. On phones the button
 * scrolls with the fields, on tablets it is placed after the scroll view.
 */
import background from '@edition/images/Mobile_Background_Input_Forms.png';
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import { useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { Button } from '#/components/button/Button';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { setFormInfo } from '#/state/interface';
import { useAppDispatch } from '#/state/store';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { AutoFormInput } from './AutoFormInput';
import { formColors } from './formColors';
import { FormInputTypes } from './FormInputTypes';
import { FormTopBar } from './FormTopBar';
import { KeyboardScrollView } from './KeyboardScrollView';
import type { AutoFormInputProps, FieldStyles, FormInputDescriptor } from './types';
import { type FlowProps, useForm } from './useForm';

type Props = FlowProps &
  FieldStyles & {
    /** Called by the top bar's back link. */
    prev?: () => void;
    /** The result of the parent's request, shown below the fields. */
    serverResponse?: string;
    /**
     * Handed on unchanged to each field, which can use it to ask the parent for another layout.
     */
    emitLayoutChange?: AutoFormInputProps['emitLayoutChange'];
    hideTopBar?: boolean;
    hideBackgroungImage?: boolean;
    /** Style of the container around the fields. */
    formStyle?: StyleProp<ViewStyle>;
    /** A smaller button, and its distance from the fields. */
    customButton?: boolean;
    /**
     * Both margins count with `customButton` alone; the normal button has a fixed 16. A missing
     * margin or 0 falls back to 15 on tablets and 8 on phones.
     */
    tabletButtonMargin?: number;
    mobileButtonMargin?: number;
  };

/** On tablets the button stays below the fields while they scroll. A phone needs all its height for them. */
const STAYS_IN_SIGHT = tabletPhone(true, false);

/**
 * Decides whether the field before this one gets a `goToNextField`. The last field has no
 * successor, and an undefined type matches neither kind, so the answer is false. Just the direct
 * neighbour is asked: with a text field, a dropdown and another text field, the first does not
 * skip ahead to the third.
 */
const takesKeyboard = (field?: FormInputDescriptor) =>
  !field?.disabled && [FormInputTypes.TEXT, FormInputTypes.PASSWORD].some((type) => type === field?.type);

/** Renders a layout's fields step by step. The parent reads the values from `formInfo` and submits them. */
export const Form = ({
  prev,
  serverResponse,
  emitLayoutChange,
  hideTopBar,
  hideBackgroungImage,
  formStyle,
  customButton,
  tabletButtonMargin,
  mobileButtonMargin,
  customInputStyle,
  customLabelStyle,
  inputFieldStyle,
  textAreaStyle,
  ...flow
}: Props) => {
  const dispatch = useAppDispatch();
  // `flow` is what remains of the props once those for looks and messages are taken out, so a new
  // prop of this component must be named above or it ends up in `useForm`.
  const { shownStep, isComplete, submit } = useForm(flow);
  const inputs = useRef<(TextInput | null)[]>([]);
  // Hidden fields are dropped before the indexes are given out, so `index + 1` is the next field
  // on the screen. Without a shown step the list is empty.
  const fields = shownStep?.formInputList.filter(({ hide }) => !hide) ?? [];
  const margin = tabletPhone(tabletSize(tabletButtonMargin || 15, 6), rf(mobileButtonMargin || 8));
  const submitButton = (
    <Button
      isDebounce
      label={shownStep?.submitButtonText}
      textStroke={BUTTON_STROKES.PRIMARY}
      imageSource={isComplete ? primaryButton : disabledButton}
      imageStyle={customButton ? styles.smallButton : styles.button}
      containerStyle={[styles.submit, { marginTop: customButton ? margin : 16 }, !isComplete && styles.incomplete]}
      disabled={!isComplete}
      onPress={() => {
        // The scroll view lets a button take its press without closing the keyboard, so the press
        // has to close it.
        Keyboard.dismiss();
        submit();
      }}
    />
  );
  return (
    <View style={styles.form}>
      {!hideBackgroungImage && <Picture source={background} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {!hideTopBar && <FormTopBar header={flow.layout.header} prev={prev} />}
      <KeyboardScrollView style={styles.entries}>
        <View style={[styles.fields, formStyle]}>
          {fields.map((field, index) => (
            <AutoFormInput
              key={field.id ?? index}
              {...field}
              {...{ emitLayoutChange, customInputStyle, customLabelStyle, inputFieldStyle, textAreaStyle }}
              emitInput={({ key, value, validated }) => {
                // A field without a key has no place in `formInfo`, so what it emits is dropped.
                if (key !== undefined) dispatch(setFormInfo({ key, value, validated }));
              }}
              setRef={(input) => {
                // Stored by position among the shown fields, where the previous field looks it up.
                // The entry can be null, hence the optional call to `focus`.
                inputs.current[index] = input;
              }}
              goToNextField={takesKeyboard(fields[index + 1]) ? () => inputs.current[index + 1]?.focus() : undefined}
            />
          ))}
        </View>
        {serverResponse ? (
          <FontText role="status" style={styles.response}>
            {serverResponse}
          </FontText>
        ) : null}
        {!STAYS_IN_SIGHT && submitButton}
      </KeyboardScrollView>
      {STAYS_IN_SIGHT && submitButton}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flexGrow: 1, flexShrink: 1 },
  /** On tablets no higher than its fields, so that the button follows them. */
  entries: { flexGrow: tabletPhone(0, 1) },
  fields: { paddingHorizontal: rf(32) },
  response: {
    marginHorizontal: rf(32),
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: formColors.notice,
    fontSize: rf(10),
    textAlign: 'center',
  },
  submit: { alignSelf: 'center' },
  incomplete: { opacity: 0.25 },
  button: { width: 190, height: 60 },
  smallButton: { width: rf(120), height: rf(50) },
});
