/** The user agent, with a fallback for phones, which have none. */
export const getUA = () => navigator.userAgent || 'React Native';
