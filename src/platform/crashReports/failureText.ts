/** Code and message only: a kit's error may carry the tokens of the request that failed. */
export const failureText = (kit: string, failure: unknown) => {
  const { code, message } = (typeof failure === 'object' && failure !== null ? failure : { message: failure }) as {
    code?: string | number;
    message?: string;
  };
  return `${kit}: ${[code, message].filter(Boolean).join(' ')}`;
};
