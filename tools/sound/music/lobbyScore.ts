/** The lobby tune, one line per bar: eight bars of groove, eight that open up, eight that resolve and wind down. */

const bars = (text: string) => text.trim().split(/\s*\n\s*/);

const REST = '. '.repeat(16);

const CHORDS = bars(`
  Cm9
  F13
  Cm9
  F13
  Cm9
  F13
  Ebmaj9
  Dm11 G7
  Ebmaj9
  Dm11
  Cm9
  Bbmaj9
  Ebmaj9
  Ab13
  Dm11
  G7
  Cm9
  F13
  Cm9
  F13
  Ebmaj9
  Dm11 G7
  Cm9 F9sus
  Bb69`);

/** x is the bar's chord, y its second one. */
const PIANO = bars(`
  x - - - - - . x? - - - . . . x? -
  . . x - - - - . . . x? - - - . .
  x - - - - - . x? - - - - . . x? .
  . . x - - - - - . . x? - - - - .
  x - - - . . . x - - - - - - . .
  x - - - - - - - . . . x? - - - .
  x - - - - - - - - . x? - - - . .
  x - - - - - - . y - - - - - . .
  x - - - - - - - - - - - - . x? .
  x - - - - - - - - . . x? - - - .
  x - - - - - - - - - - - . . x? .
  x - - - - - - - . . x? - - - - .
  x - - - - - - - - - - - - . x? .
  x - - - - - - - - . . x? - - - .
  x - - - - - - - - - - . x? - - .
  x - - - - - . x? - - - - - . . .
  x - - - . . x? - - - . x - - . .
  x - - - - - . . . x? . x - - - .
  . . x - - - . x? - - - . x? - - .
  x - - - - . x? - - - - - . . . .
  x - - - - - - - - . x? - - - - .
  x - - - - - - . y - - - - - . .
  x - - - - - - . y - - - - - - .
  x! - - - - - - - - - - - . . . .`);

const BASS = bars(`
  C2! - - - . . . C2? Eb2 - . . G2? - Bb2? .
  F2! - - . . . F2? . . . C2 - Bb1? . B1? .
  C2! - - - . . G2? . . Bb2 - . G2 - . .
  F2! - - - . . . F2? . . A2 - G2? . F2? .
  C2! - - . . . C3? . . . Bb2 - G2 - F2? .
  F2! - - - . . . . F2 - . . A2? - D2? .
  Eb2! - - - - . . Eb2? . . Bb2 - G2 - . .
  D2! - - - . . D2? . G2 - - - . . B1? .
  Eb2! - - - - - . . Bb1 - - - Eb2? - - .
  D2! - - - - - . . A1 - - - D2? - - .
  C2! - - - - - . . G2 - - - Bb2? - - .
  Bb1! - - - - - . . F2 - - - D2? - - .
  Eb2! - - - - . Eb2? . Bb2 - - . G2 - - .
  Ab1! - - - - . Ab1? . Eb2 - - . C2 - Eb2? .
  D2! - - - - . . . A2 - . . F2 - D2? .
  G1! - - - - . . G2? . . F2 - D2 - B1? .
  C2! - - . . . C3? . . Bb2 - . G2 - Bb2? .
  F2! - . F2? . . A2 - . . C3 - A2? . B1? .
  C2! - - - . . G2? . Bb2 - . C3? . . G2 .
  F2! - - - . . . F2? . . Eb2 - D2? . D2? .
  Eb2! - - - . . Eb2? . . G2 - . Bb2 - . .
  D2! - - - . . . . G1 - - - . . B1? .
  C2! - - - . . . . F2 - - - - . . .
  Bb1! - - - - - - . . . . . . . . .`);

const CARPET = `x?${' -'.repeat(15)}`;
const CARPET_TURNING = 'x? - - - - - - - y? - - - - - - -';
const CLOUD = `x${' -'.repeat(15)}`;

/** Faint under the groove, prominent in the middle section. */
const PADS = [
  [CARPET, CARPET, CARPET, CARPET, CARPET, CARPET, CARPET, CARPET_TURNING],
  [CLOUD, CLOUD, CLOUD, CLOUD, CLOUD, CLOUD, CLOUD, CLOUD],
  [CARPET, CARPET, CARPET, CARPET, CARPET, CARPET_TURNING, CARPET_TURNING, REST],
].flat();

/** Sparse phrases, by bar number. */
const VIBES: Record<number, string> = {
  3: '. . . . . . D5 - F5 - G5 - - - . .',
  4: '. . F5? - D5 - C5 - - - . . . . . .',
  7: '. . . . . . D5 - F5 - Bb5 - - - - .',
  8: '. . A5 - G5? - F5 - D5 - - - . . . .',
  10: '. . . . . . . . . . F5? - D5 - - -',
  12: '. . . . . . . . C5? - D5 - F5 - - -',
  18: '. . . . . . G5 - F5? - D5 - C5 - - .',
  20: '. . . . C5? - D5 - F5 - - - D5? - - .',
  21: '. . . . . . . . . . G5 - F5? - D5 -',
  22: '- - - - . . . . . . . . . . . .',
  24: '. . . . F5? - D5? - - - . . . . . .',
};

const GUITAR: Record<number, string> = {
  9: 'G4 - - - - - F4? - G4 - - - Bb4 - - -',
  10: 'A4 - - - - - - - . . . . . . . .',
  11: '. . G4? - Bb4 - - - G4 - - - D4 - - -',
  12: 'F4 - - - - D4 - - - - - . . . . .',
  13: 'G4 - - - - - F4? - G4 - - - Bb4 - - -',
  14: 'C5 - - - - - - - . . Bb4? - C5 - - -',
  15: 'A4 - - - - - F4? - D4 - - - - . . .',
  16: '. . . . Eb4 - - D4 - - - - - . . .',
};

/** Short muted strokes between the piano's chords. */
const CHOPS: Record<number, string> = {
  17: '. . . . G4+Bb4 . . . . . . G4+Bb4? G4+Bb4 . . .',
  18: '. . . . G4+C5 . . G4+C5? . . . . G4+C5 . . .',
  19: '. . . . G4+Bb4 . . . . . . G4+Bb4? G4+Bb4 . . .',
  20: '. . . . G4+C5 . . . . . . . G4+C5 . G4+C5? .',
  21: '. . . . D4+G4 . . D4+G4? . . . . D4+G4 . . .',
  22: '. . . . F4+C5 . . . . . . . F4+B4 . . .',
  23: '. . . . G4+Bb4 . . . . . . . . . . .',
};

type Kit = { kick: string; brush: string; stir: string; hat: string; rim: string; shaker: string };

const STIR = 'x - - - - - - - x? - - - - - - -';
const GROOVE: Kit = {
  kick: 'x! . . . . . . x? . . x . . . . .',
  brush: '. . . . x . . x? . x? . . x . . .',
  stir: STIR,
  hat: 'x? . x . x? . x . x? . x . x? . x x?',
  rim: REST,
  shaker: REST,
};
const GROOVE_TURNED: Kit = {
  ...GROOVE,
  kick: 'x! . . . . . . . . x? x . . . . .',
  brush: '. . . . x . . . . x? . . x . x? x?',
  hat: 'x? . x . x? . x x? x? . x . x? . x .',
};
const OPEN: Kit = {
  kick: 'x . . . . . . . x? . . . . . . .',
  brush: '. . . . x? . . . . . . . . . . .',
  stir: STIR,
  hat: 'x? . x? . x? . x . x? . x? . x? . x .',
  rim: '. . . . . . . . . . . . x . . .',
  shaker: REST,
};
const HOME: Kit = { ...GROOVE, shaker: 'x? . x x? x? . x x? x? . x x? x? . x x?' };
const HOME_TURNED: Kit = { ...GROOVE_TURNED, shaker: HOME.shaker };
const BREAK: Kit = {
  kick: 'x . . . . . . . . . . . . . . .',
  brush: '. . . . x? . . . . . . . . . . .',
  stir: 'x? - - - - - - - . . . . . . . .',
  hat: REST,
  rim: REST,
  shaker: REST,
};

const DRUMS: Kit[] = [
  [GROOVE, GROOVE_TURNED, GROOVE, GROOVE_TURNED, GROOVE, GROOVE_TURNED, GROOVE, GROOVE_TURNED],
  [OPEN, OPEN, OPEN, OPEN, OPEN, OPEN, OPEN, GROOVE_TURNED],
  [HOME, HOME_TURNED, HOME, HOME_TURNED, HOME, GROOVE_TURNED, GROOVE, BREAK],
].flat();

export const BARS = CHORDS.length;

/** Bars are counted from 1, as musicians do. */
const everyBar = (line: (bar: number) => string | undefined) => CHORDS.map((_, i) => line(i + 1) ?? REST).join(' | ');

const withChords = (patterns: string[]) =>
  everyBar((bar) => {
    const [first = '', second = first] = CHORDS[bar - 1]!.split(' ');
    return patterns[bar - 1]!.replaceAll('x', first).replaceAll('y', second);
  });

const drum = (name: keyof Kit) => everyBar((bar) => DRUMS[bar - 1]![name]);

/** The score of each instrument. */
export const SCORE = {
  piano: withChords(PIANO),
  pad: withChords(PADS),
  bass: BASS.join(' | '),
  vibes: everyBar((bar) => VIBES[bar]),
  guitar: everyBar((bar) => GUITAR[bar]),
  chops: everyBar((bar) => CHOPS[bar]),
  kick: drum('kick'),
  brush: drum('brush'),
  stir: drum('stir'),
  hat: drum('hat'),
  rim: drum('rim'),
  shaker: drum('shaker'),
};
