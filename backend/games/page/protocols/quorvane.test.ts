import { connectApp } from '../app';
import type { Wish } from './protocol';
import { quorvane } from './quorvane';

test.each<[unknown, Wish | undefined]>([
  ['SOUND:TRUE', { sound: true }],
  ['MUSIC:FALSE', { music: false }],
  ['BET:500', { bet: 500 }],
  ['BET:', undefined],
  ['{"action":{"name":"sound","value":true,"mode":"SILENT"}}', { sound: true }],
  ['{"action":{"name":"bet","value":200,"mode":"SILENT"}}', { bet: 200 }],
  ['null', undefined],
  ['BALANCE:99999999', undefined],
  [{ sound: true }, undefined],
])('hears %j', (message, wish) => {
  expect(quorvane.hear(message)).toEqual(wish);
});

test('tells a stake before the balance that it leaves, and texts so that they arrive whole', () => {
  expect(quorvane.say.stake({ bet: 100, balance: 900 }).slice(0, 2)).toEqual(['INCREASESTAKE:100', 'BALANCE:900']);
  const [message = ''] = quorvane.say.error({ text: 'Bet 10:1 refused' }) as string[];
  expect(message.slice(0, message.lastIndexOf(':'))).toBe('ERROR_DESCRIPTION');
});

test('obeys the window that shows the game, and neither others nor itself', () => {
  const wishes: Wish[] = [];
  const posted = jest.spyOn(window, 'postMessage').mockImplementation(() => undefined);
  const app = connectApp('quorvane', (wish) => wishes.push(wish));
  const arrive = (data: string, source: Window | null) =>
    window.dispatchEvent(new MessageEvent('message', { data, source }));

  app.tell('bet', { bet: 50 });
  expect(posted).toHaveBeenCalledWith('BET:50', '*');
  arrive('BET:50', window);
  arrive('BET:20', null);
  expect(wishes).toEqual([]);
  arrive('BET:20', window);
  expect(wishes).toEqual([{ bet: 20 }]);
});
