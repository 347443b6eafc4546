/*
 * Turns a small part of Markdown into text with pressable links, or into plain text. Both ways use
 * the same two patterns, so a label reads the same on screen and in a screen reader.
 */
import type { StyleProp } from 'react-native';
import { formColors } from '#/components/forms/formColors';
import { FontText } from '#/components/text/FontText';
import { openExternalUrl } from '#/platform/links';
import { parseMarkdown } from '#/shared/parseMarkdown';
import type { TextLook } from '#/theme/themeStyles';

/**
 * Has no `g` flag, since `exec` would then continue from its last position on the next call.
 * `plainText` makes a global copy, which `replaceAll` requires.
 */
const LINK = /\[([^\]]*)\]\(([^)]*)\)/;
/**
 * Single underscores stay: `a_b __c__ *d*` becomes `a_b c d`.
 */
const MARKS = /__|[*#]/g;

const drawLink = (match: string) => {
  const [, label, address = ''] = LINK.exec(match) ?? [];
  return (
    <FontText key={match} style={{ color: formColors.link }} onPress={() => openExternalUrl(address)}>
      {label}
    </FontText>
  );
};

/** A text in which `[words](address)` becomes a link. Other markup is stripped. */
export const LinkedText = ({ children, style }: { children: string; style?: StyleProp<TextLook> }) => (
  <FontText style={style}>
    {[parseMarkdown<ReturnType<typeof drawLink>>(children, LINK, drawLink)]
      .flat()
      .map((piece) => (typeof piece === 'string' ? piece.replaceAll(MARKS, '') : piece))}
  </FontText>
);

/** The text without markup, for screen readers. */
export const plainText = (text = '') => text.replaceAll(new RegExp(LINK, 'g'), '$1').replaceAll(MARKS, '').trim();
