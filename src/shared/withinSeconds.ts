/** Awaits a task, but not for longer than this: then it resolves to undefined, and the task goes on by itself. */
export const withinSeconds = async <Result>(seconds: number, task: Promise<Result>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), seconds * 1000);
  });
  try {
    return await Promise.race([task, limit]);
  } finally {
    clearTimeout(timer);
  }
};
