import { buildPages } from '../scripts/steps/buildPages.mjs';

/** Journeys always walk through the sources as they stand. */
export default async () => {
  process.env.PAGES = await buildPages();
};
