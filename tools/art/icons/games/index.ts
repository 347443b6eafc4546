import { bleepArcade } from './bleepArcade';
import { captainGrin } from './captainGrin';
import { cherryParlour } from './cherryParlour';
import { cogwing } from './cogwing';
import { cometFerry } from './cometFerry';
import { deepFacet } from './deepFacet';
import { dragonLanterns } from './dragonLanterns';
import { elixirCellar } from './elixirCellar';
import { emberRoost } from './emberRoost';
import { honeyMeadow } from './honeyMeadow';
import { howlHour } from './howlHour';
import { idolGrove } from './idolGrove';
import { koiCourtyard } from './koiCourtyard';
import { lollyParade } from './lollyParade';
import { masqueCanal } from './masqueCanal';
import { pearlHollow } from './pearlHollow';
import { polarGlow } from './polarGlow';
import { prickleCounty } from './prickleCounty';
import { roseRegalia } from './roseRegalia';
import { scarabNoon } from './scarabNoon';
import { sunmane } from './sunmane';
import { thunderHorn } from './thunderHorn';
import { toucanCove } from './toucanCove';
import { wispManor } from './wispManor';

/** All slot games, in the order in which they were added. */
export const GAMES = {
  pearlHollow,
  scarabNoon,
  howlHour,
  dragonLanterns,
  cherryParlour,
  polarGlow,
  idolGrove,
  cogwing,
  lollyParade,
  captainGrin,
  thunderHorn,
  roseRegalia,
  sunmane,
  emberRoost,
  deepFacet,
  koiCourtyard,
  wispManor,
  bleepArcade,
  cometFerry,
  toucanCove,
  honeyMeadow,
  elixirCellar,
  prickleCounty,
  masqueCanal,
};
export type GameKey = keyof typeof GAMES;
