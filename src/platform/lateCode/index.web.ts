const RELOADED_BUILD = 'reloadedBuild';

/** The start-up scripts. Their names change when the code does. */
const thisBuild = Array.from(document.scripts, ({ src }) => src).join(' ');

const isGone = async (file: string) => {
  const { status } = await fetch(file, { method: 'HEAD' });
  return status >= 400 && status < 500;
};

/**
 * After an update of the server, the code that an open page has not fetched yet is gone. Then this loads the page anew,
 * once for each build: if the server still delivers the same one, another reload would not help. Returns whether it does.
 */
export const reloadIfGone = async (failure: unknown) => {
  const { request: file } = failure as { request?: string };
  try {
    if (!file || sessionStorage.getItem(RELOADED_BUILD) === thisBuild || !(await isGone(file))) return false;
    sessionStorage.setItem(RELOADED_BUILD, thisBuild);
  } catch {
    // No connection, or no storage to remember the reload: the player gets a notice and can try again.
    return false;
  }
  window.location.reload();
  return true;
};
