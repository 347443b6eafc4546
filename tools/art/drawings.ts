import { createHash } from 'node:crypto';
import { svg, type Picture } from './core/picture';
import { EDITION_NAMES, inEdition } from './editions';

/** A picture's markup in each edition. Some sizes depend on the edition: `sized` fixes them at its values. */
export const drawingsOf = (picture: Picture) =>
  EDITION_NAMES.map((edition) =>
    inEdition(edition, () => {
      const sized = { ...picture };
      return { sized, markup: svg(sized) };
    }),
  );
export type Drawing = ReturnType<typeof drawingsOf>[number];

export const markOf = ({ sized: { scale = 1, smooth = false }, markup }: Drawing) =>
  createHash('sha1').update(`${scale} ${smooth} ${markup}`).digest('hex').slice(0, 16);

/** One mark for all editions. */
export const wholeMark = (drawings: Drawing[]) =>
  createHash('sha1').update(drawings.map(markOf).join()).digest('hex').slice(0, 12);
