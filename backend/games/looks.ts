import slots from '../pictures/common/app/images/games/slots/index.json';
import type { Game } from '../games';

const PICTURES: Record<string, { theme: string }> = slots.games;

/** Turns the colours of the scenery, in degrees, so that games with the same symbols do not look the same. */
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

/** Whose pictures a game shows: its own name, figure and wild, and the symbols of its theme. */
export const lookOf = ({ icon }: Game) => {
  // Games of the VIP room look like their sisters. A new game may not have its pictures yet.
  const art = [icon, icon.replace(/Gold$/, ''), 'testBench'].find((name) => name in PICTURES)!;
  return { art, theme: PICTURES[art]!.theme, tint: TINTS[art] ?? 0 };
};
