import { BuildConfig } from '../../shared/buildConfig';
import { startUp } from '../../shared/startUp';

let last = Promise.resolve();

const send = async (call: object) => {
  try {
    await fetch(`${BuildConfig.API_ROOT}/console/api/events`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(call),
    });
  } catch {
    // Without the local back-end nobody looks at the calls.
  }
};

/** Where a phone would call an outside service, the simulated one hands the call to the local back-end's console page. */
export const recordCall = (target: string, name: string, payload: object = {}) => {
  last = last.then(startUp.over).then(() => send({ target, name, payload }));
};
