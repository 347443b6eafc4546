/** How the runtime names itself. Phones have no text for that. */
export const getUA = () => navigator.userAgent || 'React Native';
