import type { Pictures } from '../../core/picture';

/** A picture package: a folder below its category, whose files the app finds by their names in it. */
export const packageOf = (category: string, id: string, pictures: Pictures): Pictures =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`app/images/assetsManager/${category}/${id}/${name}`, picture]),
  );
