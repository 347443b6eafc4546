/*
 * Shows the legal line under a card form in one of two shapes. Where consent is needed, it is a
 * check box row with links to the property's own terms and privacy policy; elsewhere it is a plain
 * sentence with one link. The edition and the property's record together decide between them. The
 * parent holds the consent state, and this component just displays it and reports a press.
 */
import checked from '@edition/images/Checkbox.png';
import unchecked from '@edition/images/Checkbox_Deselected.png';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { getText } from '#/services/texts/getText';
import { generateRender } from '#/shared/editions';
import type { PropertyRecord } from '#/state/collections';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import { useThemeContext } from '#/theme/ThemeContext';

/** The other editions have no property that requires consent. */
export const HAS_CONSENT_BOX = generateRender({ default: false, kez: true, dmu: true });

/**
 * Nested inside a longer text, so it flows and wraps with the sentence around it.
 */
export const FooterLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <FontText weight={700} style={useThemeContext().FormFooter.TermsLinkText} onPress={onPress}>
    {label}
  </FontText>
);

type Props = {
  /**
   * May be undefined, for example while no property has been picked. The plain line is shown then.
   */
  house?: PropertyRecord;
  /** The text before the links: `agreement` without the check box, `consent` with it. */
  agreement: string;
  consent: string;
  /**
   * Used by the plain line alone. With the check box, both links come from the property's record
   * instead.
   */
  termsUrl?: string;
  hasConsented: boolean;
  onToggle: () => void;
  /** Rendered before that text. */
  children?: ReactNode;
};

/** The terms line of a card form, with a check box when the property requires consent. */
export const TermsFooter = ({ house, agreement, consent, termsUrl, hasConsented, onToggle, children }: Props) => {
  const terms = getText('TERMS_OF_SERVICE');
  // Both conditions must hold for the check box: an edition that has one, and a known property
  // that requires consent. In an edition with the default, the plain line appears even if the
  // record asks for consent. Past this return `house` is known to exist, which the links below
  // rely on.
  if (!HAS_CONSENT_BOX || !house?.requiresConsents)
    return (
      <FontText style={[styles.text, styles.place]}>
        {children}
        {agreement} <FooterLink label={terms} onPress={() => openExternalUrl(termsUrl)} />
      </FontText>
    );
  // The whole row is the check box, text included, so a press beside the small picture also
  // toggles it. `aria-checked` tells screen readers the state that the picture shows.
  return (
    <Pressable
      role="checkbox"
      aria-checked={hasConsented}
      onPress={onToggle}
      style={dimWhenPressed([styles.row, styles.place])}
    >
      <Picture source={hasConsented ? checked : unchecked} style={styles.box} />
      <FontText style={styles.text}>
        {children}
        {consent}
        <FooterLink label={terms} onPress={() => openExternalUrl(house.loyaltyTermsAndConditions)} /> {getText('AND')}{' '}
        <FooterLink label={getText('PRIVACY_POLICY')} onPress={() => openExternalUrl(house.loyaltyPrivacyPolicy)} />
      </FontText>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  place: { marginTop: tabletPhone(tabletSize(24, 6), rf(3)), paddingHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rf(6) },
  box: { width: rf(17), height: rf(17) },
  text: { flexShrink: 1, fontSize: rf(10), color: palette.common[18], textAlign: 'center' },
});
