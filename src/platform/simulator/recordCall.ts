import { BuildConfig } from '#/shared/buildConfig';
import { startUp } from '#/shared/startUp';

let last = Promise.resolve();

const send = async (call: object) => {
  try {
    await fetch(`${BuildConfig.API_ROOT}/console/api/events`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(call),
    });
  } catch {
    // Ignored: only the local back-end's console shows the calls.
  }
};

/** Logs a call on the local back-end's console page, where a real phone would call a third-party service. */
export const recordCall = (target: string, name: string, payload: object = {}) => {
  last = last.then(startUp.over).then(() => send({ target, name, payload }));
};
