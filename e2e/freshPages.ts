import { buildPages } from '../scripts/steps/buildPages.mjs';

/** Global setup: builds the pages, so that the journeys always run against the current sources. */
export default async () => {
  process.env.PAGES = await buildPages();
};
