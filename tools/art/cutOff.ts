import sharp from 'sharp';

/** The alpha from which a pixel counts as solid, as opposed to a fading glow or shadow. */
const SOLID = 160;
/** Every object has a dark outline, which may touch the edge. A cut shows the lighter paint inside it. */
const LIGHT = 120;
/** A tip may touch the edge; a cut is longer. In pixels. */
const SHORTEST_CUT = 6;

/** Parts that join a neighbour or fill a box of the app, and so reach their edge on purpose. */
const JOINED = [
  /Shop_\w+_(Cap|TriangleDivider)|sidebar-button|IAP_(Whole|Backing)/, // ends of rows and bars
  /Coins_Default|Message_Inbox_Loyalty_Promo|VIP_Message_Background|sneak_peek_background/, // rows of the inbox
  /row-divider|light-sweep|\/tabs\/|card-background|cards-events-live-ops|closed-menu-background|history-banner/,
];

const isSolid = (rgba: Buffer) => rgba[3]! >= SOLID;
const isPaint = (rgba: Buffer) => isSolid(rgba) && Math.max(...rgba.subarray(0, 3)) >= LIGHT;

/**
 * The edges at which a free-standing picture is clipped. A picture is free-standing when its corners are empty, so
 * panels, bars and backgrounds, which fill their canvas, report none.
 */
export const cutEdges = async (file: string) => {
  if (JOINED.some((names) => names.test(file))) return [];
  const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  const pixel = (x: number, y: number) => data.subarray((y * width + x) * 4).subarray(0, 4);
  const row = (y: number) => Array.from({ length: width }, (_pixel, x) => pixel(x, y));
  const column = (x: number) => Array.from({ length: height }, (_pixel, y) => pixel(x, y));
  const edges = { top: row(0), foot: row(height - 1), left: column(0), right: column(width - 1) };

  if ([edges.top, edges.foot].some((edge) => isSolid(edge[0]!) || isSolid(edge.at(-1)!))) return [];
  return Object.entries(edges)
    .filter(([, pixels]) => pixels.filter(isPaint).length >= SHORTEST_CUT)
    .map(([name]) => name);
};
