import slots from '../pictures/common/app/images/games/slots/index.json';
import type { Game } from '../games';

const PICTURES: Record<string, { theme: string }> = slots.games;

/** Hue rotation of the scenery in degrees, so that games with the same symbols look different. */
const TINTS: Record<string, number> = {
  polarGlow: 25,
  captainGrin: -25,
  koiCourtyard: -45,
  toucanCove: -20,
  lollyParade: 90,
  cherryParlour: -25,
  scarabNoon: 30,
  roseRegalia: -45,
  emberRoost: 12,
  masqueCanal: 160,
  thunderHorn: 40,
  sunmane: -12,
  deepFacet: 150,
  idolGrove: 60,
  honeyMeadow: 25,
  howlHour: -30,
  elixirCellar: 30,
  cogwing: 100,
  bleepArcade: 45,
  cometFerry: -15,
  oldReels: 20,
  testBench: 80,
};

/** A game's picture set (its own title, character and wild), the theme of its symbols, and its tint. */
export const lookOf = ({ icon }: Game) => {
  // VIP games use the pictures of their regular version. A new game may not have pictures yet.
  const art = [icon, icon.replace(/Gold$/, ''), 'testBench'].find((name) => name in PICTURES)!;
  return { art, theme: PICTURES[art]!.theme, tint: TINTS[art] ?? 0 };
};
