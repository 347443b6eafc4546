import { parseMarkdown } from '#/shared/parseMarkdown';

type Styled = { text: string; color?: string };

const COLORED = /\{([^*]+)\}([A-Za-z0-9]+)/;
const BOLD = /\*([^*]+)\*/;

/**
 * A toast's message in pieces: plain texts, and bold ones that may have a colour. "{#41fff4}word" colours the word,
 * "*some words*" makes them bold.
 */
export const toastPieces = (message: string) => {
  const colored = parseMarkdown<Styled>(message, COLORED, (match) => {
    const [, color, text = ''] = COLORED.exec(match) ?? [];
    return { text, color };
  });
  return [colored]
    .flat()
    .flatMap((piece) => parseMarkdown<Styled>(piece, BOLD, (match) => ({ text: match.slice(1, -1) })));
};
