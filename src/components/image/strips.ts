export type Strip = { key: string; from: number; to: number; cutFrom: number; cutTo: number };

/**
 * Three strips along one side of a sliced picture: border, middle, border. Borders shrink together where there is no
 * room for both. `round` puts the edges on whole pixels: between two that are not, a hairline of the background shows.
 */
export const strips = (
  length: number,
  borders: [number, number],
  cuts: [number, number],
  round: (edge: number) => number,
): Strip[] => {
  const share = Math.min(1, length / (borders[0] + borders[1] || 1));
  const edges = [0, borders[0] * share, length - borders[1] * share, length].map(round);
  const cutEdges = [0, cuts[0], 1 - cuts[1], 1];
  return ['start', 'middle', 'end']
    .map((key, at) => ({
      key,
      from: edges[at]!,
      to: edges[at + 1]!,
      cutFrom: cutEdges[at]!,
      cutTo: cutEdges[at + 1]!,
    }))
    .filter(({ from, to, cutFrom, cutTo }) => to > from && cutTo > cutFrom);
};
