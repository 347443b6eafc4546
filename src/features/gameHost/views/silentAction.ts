/**
 * Converts "SOUND:TRUE" to the format of downloaded games: {"action":{"name":"sound","value":true,"mode":"SILENT"}}.
 * Returns undefined if the value is not valid JSON.
 */
export const silentAction = (message: string) => {
  // Some providers use JSON for both hosted and downloaded games.
  if (message.startsWith('{')) return message;
  const [name = '', value = ''] = message.toLowerCase().split(':');
  try {
    return JSON.stringify({ action: { name, value: JSON.parse(value) as unknown, mode: 'SILENT' } });
  } catch {
    return undefined;
  }
};
