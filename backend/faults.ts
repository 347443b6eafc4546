import { changed } from './records';
import { Refusal } from './refusal';

const newFault = {
  /** Empty matches any method. */
  method: '',
  /** Empty matches any path. Sub-paths match too. */
  path: '',
  times: 1,
  /** 0 sends the normal reply, after the delay. */
  status: 0,
  body: null as unknown,
  delayMs: 0,
  /** true drops the connection before the handler runs; "reply" runs the handler and drops the reply. */
  drop: false as boolean | 'reply',
};
export type Fault = typeof newFault;

const trimmed = (path: string) => `/${path.split('?')[0]!.replaceAll(/^\/+|\/+$/g, '')}`;

const isMeant = (fault: Fault, method: string, path: string) => {
  const wanted = trimmed(fault.path);
  const asked = trimmed(path);
  const isPath = wanted === '/' || asked === wanted || asked.startsWith(`${wanted}/`);
  return isPath && (!fault.method || fault.method.toUpperCase() === method);
};

/** Injected faults: requests that are to fail, hang or get another reply. */
export const openFaults = () => {
  let faults: Fault[] = [];
  return {
    add({ drop = false, ...fault }: Partial<Fault>) {
      const added = changed(newFault, newFault, fault);
      if (added.status !== 0 && !(added.status >= 200 && added.status < 600))
        throw new Refusal('"status" must be 0 or a number from 200 to 599.', 400);
      faults.push({ ...added, drop });
    },
    list: () => faults,
    clear() {
      faults = [];
    },
    /** Returns the fault that matches a request, and uses up one of its times. */
    take(method: string, path: string) {
      const fault = faults.find((one) => isMeant(one, method, path));
      if (!fault) return undefined;
      fault.times -= 1;
      faults = faults.filter(({ times }) => times > 0);
      return fault;
    },
  };
};
