/** Code and message only: an SDK's error may contain the tokens of the failed request. */
export const failureText = (kit: string, failure: unknown) => {
  const { code, message } = (typeof failure === 'object' && failure !== null ? failure : { message: failure }) as {
    code?: string | number;
    message?: string;
  };
  return `${kit}: ${[code, message].filter(Boolean).join(' ')}`;
};
