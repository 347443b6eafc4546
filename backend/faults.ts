import { completed } from './records';

const newFault = {
  /** Empty: any. */
  method: '',
  /** Empty: any. Paths that go on after it with a "/" are meant too. */
  path: '',
  times: 1,
  /** 0: the usual answer, after the delay. */
  status: 0,
  body: null as unknown,
  delayMs: 0,
  /** true cuts the line before anything is done, "reply" does the work and loses the answer. */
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

/** Requests that shall fail, hang or be answered otherwise. */
export const openFaults = () => {
  let faults: Fault[] = [];
  return {
    add(fault: unknown) {
      faults.push(completed(newFault, fault));
    },
    list: () => faults,
    clear() {
      faults = [];
    },
    /** The fault for a request, which is then used up once more. */
    take(method: string, path: string) {
      const fault = faults.find((one) => isMeant(one, method, path));
      if (!fault) return undefined;
      fault.times -= 1;
      faults = faults.filter(({ times }) => times > 0);
      return fault;
    },
  };
};
