import type { Pictures } from '../../core/picture';
import { forAll } from '../forAll';
import { banners } from './banners';
import { greetings, news } from './news';

const inFolder = (pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, picture]) => [`app/images/promotions/${name}`, picture]));

export const promotions: Pictures = { ...inFolder(greetings), ...forAll(inFolder({ ...banners, ...news })) };
