/*
 * Lays out a form field around the control passed as its children and brings the field into view
 * when needed. The label and the optional link are positioned on their own layer, so the control
 * gets a top margin from `controlTop` to leave room for them. The field's type decides whether the
 * frame draws the label and whether the parent's style applies.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { FormInputTypes } from '#/components/forms/FormInputTypes';
import { useScrollToTop } from '#/components/forms/KeyboardScrollView';
import type { AutoFormInputProps } from '#/components/forms/types';
import { FontText } from '#/components/text/FontText';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { controlTop, FieldLabel, RAISED_TOP } from './FieldLabel';

type Props = {
  field: AutoFormInputProps;
  isRaised: boolean;
  /** A link that switches between address search and manual entry. */
  link?: { label: string; onPress: () => void };
  error: string;
  children: ReactNode;
};

const { TEXT, DATE_PICKER, DROPDOWN, TOGGLE, CHECKBOX } = FormInputTypes;
/**
 * For other types `customInputStyle` has no effect.
 */
const TAKES_OWNER_STYLE = new Set<string>([TEXT, DATE_PICKER, DROPDOWN]);
/**
 * These controls draw their label beside the switch or box, so a label from the frame would show
 * it twice.
 */
const LABELS_ITSELF = new Set<string>([TOGGLE, CHECKBOX]);

/** The frame around a field's control: the label above, the error and the help text below. */
export const FieldFrame = ({ field, isRaised, link, error, children }: Props) => {
  const frame = useRef<View>(null);
  const scrollToTop = useScrollToTop();
  const { color } = useThemeContext().FormFooter.TermsLinkText;
  // The error is below the field, where the keyboard or the form's edge could hide it.
  const needsSight = error !== '' || field.scrollsIntoView;
  // Depends on whether there is an error, not on its text: a changed message does not scroll
  // again, but an error that was cleared and comes back does. A field with `scrollsIntoView`
  // scrolls on mount.
  useEffect(() => {
    if (needsSight) scrollToTop(frame.current);
  }, [needsSight, scrollToTop]);
  // `collapsable={false}` keeps this view in Android's native tree. A view used only for layout
  // may be flattened away there, which would leave the ref without a native view to scroll to.
  return (
    <View
      ref={frame}
      collapsable={false}
      style={[styles.field, TAKES_OWNER_STYLE.has(field.type) && field.customInputStyle]}
    >
      {!LABELS_ITSELF.has(field.type) && <FieldLabel field={field} isRaised={isRaised} />}
      {link && (
        <FontText style={[styles.link, { color }]} onPress={link.onPress}>
          {link.label}
        </FontText>
      )}
      <View style={{ marginTop: controlTop(field.multiline) }}>
        {children}
        {error ? (
          <FontText role="alert" style={styles.error}>
            {error}
          </FontText>
        ) : null}
        {field.descriptions ? <FontText style={styles.help}>{field.descriptions}</FontText> : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { width: '100%', marginTop: tabletPhone(tabletSize(15, 6), 0) },
  link: { position: 'absolute', top: RAISED_TOP, right: 10, zIndex: 2, fontSize: rf(12) },
  error: {
    minHeight: rf(14),
    paddingHorizontal: 8,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: formColors.notice,
    fontSize: rf(10),
  },
  help: { fontSize: rf(9) },
});
