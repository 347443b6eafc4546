// The table of all pictures: each area has a file of its own, with name, size and drawing of its pictures.
import type { Pictures } from '../core/picture';
import type { PlaceName } from '../files';
import { served } from '../served';
import { appIcon } from './appIcon';
import { bars } from './bars';
import { bonuses } from './bonuses';
import { buttons } from './buttons';
import { cards } from './cards';
import { frames } from './frames';
import { lobby } from './lobby';
import { mail } from './mail';
import { shop } from './shop';
import { start } from './start';

const AREAS = {
  app: { start, buttons, frames, bars, lobby, cards, shop, bonuses, mail, appIcon },
  backend: served,
} satisfies Record<PlaceName, Record<string, Pictures>>;

export const areasOf = (place: PlaceName): Record<string, Pictures> => AREAS[place];

export const picturesOf = (place: PlaceName): Pictures => Object.assign({}, ...Object.values(AREAS[place]));
