/** On phones all code is part of the app. */
export const reloadIfGone = async (_failure: unknown) => false;
