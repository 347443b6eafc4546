// The parts of the demo slot games, as files that a game's page loads.
import type { Pictures } from '../../core/picture';
import { SLOT_THEMES } from '../../slot/themes';
import { forAll } from '../forAll';
import { controlPictures } from './controls';
import { SLOT_FOLDER } from './folder';
import { gamePictures } from './games';
import { themePictures } from './theme';

const inFolder = (folder: string, pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`${SLOT_FOLDER}/${folder}/${name}`, picture]));

export const slots = forAll({
  ...inFolder('common', controlPictures),
  ...inFolder('games', gamePictures),
  ...Object.assign({}, ...Object.entries(SLOT_THEMES).map(([name, theme]) => inFolder(name, themePictures(theme)))),
});
