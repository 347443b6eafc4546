/**
 * "SOUND:TRUE" as a game on the device wants to hear it: {"action":{"name":"sound","value":true,"mode":"SILENT"}}. Nothing
 * for a message without a value that JSON knows.
 */
export const silentAction = (message: string) => {
  // Some providers speak JSON wherever their games are.
  if (message.startsWith('{')) return message;
  const [name = '', value = ''] = message.toLowerCase().split(':');
  try {
    return JSON.stringify({ action: { name, value: JSON.parse(value) as unknown, mode: 'SILENT' } });
  } catch {
    return undefined;
  }
};
