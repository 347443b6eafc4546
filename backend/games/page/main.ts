/*
 * Starts the game page: links it to the app, loads the symbols while the server opens the session,
 * then builds the reels, win display, panel and moments and hands them to `makeGame`. The app can
 * send wishes before the game exists, so sound wishes act at once, while bets need a game. The
 * reels and `makeGame` get the same stops, so both begin from one position. A failure anywhere in
 * `start` ends in `tryAgain`.
 */
import { REEL_STRIPS } from '../rules/reelStrips';
import { connectApp, type Provider } from './app';
import { makeGame, type Game } from './game';
import { keepLayout } from './layout';
import { notice } from './notice';
import { makePanel, written } from './panel';
import { fetchAhead, loadSymbols } from './pictures';
import { makeReels } from './reels/reelsView';
import { prepareRules } from './rules';
import { Refused, server } from './server';
import { makeSounds } from './sounds';
import { makeCoinShower } from './wins/coinShower';
import { makeMoments } from './wins/moments';
import { makeWinShow } from './wins/winShow';

const start = async () => {
  const { theme = '', art = '', provider = 'quorvane' } = document.body.dataset;
  const onClick = (name: string, run: () => void) => document.querySelector(name)!.addEventListener('click', run);
  const canvas = (name: string) => document.querySelector<HTMLCanvasElement>(name)!;
  // Unset until loading has finished; a bet that the app wishes for before then is skipped.
  let game: Game | undefined;
  let fitReels = () => {};
  // Before the symbols have loaded: the rest of the page is already in sight.
  keepLayout(() => fitReels());

  const sounds = makeSounds();
  const app = connectApp(provider as Provider, (wish) => {
    if ('sound' in wish) sounds.allow('sound', wish.sound);
    if ('music' in wish) sounds.allow('music', wish.music);
    if ('bet' in wish) game?.chooseBet(wish.bet);
  });
  // Muted until the app sends the sound settings; unmuted if it never sends any.
  sounds.allow('sound', !app.isTold);
  sounds.allow('music', !app.isTold);
  onClick('.back', () => app.tell('closed', {}));
  document.querySelector<HTMLElement>('.back')!.hidden = !app.canClose;

  let percent = 0;
  // Eleven symbols would bring this to 99, so the full 100 is left to the call made once the rest
  // is built.
  const onSymbol = () => app.tell('loading', { percent: (percent += 9) });
  const [opened, symbols] = await Promise.all([
    server.open(),
    loadSymbols(theme, art, onSymbol),
    document.fonts.load('800 17px Poppins'),
  ]);

  // A random position on each strip to show before the first spin, from 0 to its length minus 1.
  const stops = REEL_STRIPS.map(({ length }) => Math.floor(Math.random() * length));
  const reels = makeReels(canvas('.reels'), symbols, stops, sounds);
  const wins = makeWinShow(canvas('.wins'), symbols);
  fitReels = () => {
    reels.fit();
    wins.fit();
  };
  fitReels();
  const panel = makePanel((bet) => {
    sounds.play('button_bet');
    game?.chooseBet(bet);
  });
  const moments = makeMoments(sounds, makeCoinShower(canvas('.coins')));
  const openRules = prepareRules(theme, art);

  app.tell('loading', { percent: 100 });
  game = makeGame({ app, panel, reels, wins, moments, sounds }, opened, stops);
  onClick('.spin', game.press);
  onClick('.menu', () => openRules(panel.bet));
  document.body.classList.add('is-ready');
  fetchAhead();
  // Not awaited, so the game can be played before its sounds have loaded.
  void sounds.load();
  if (opened.missed)
    await notice(`You won ${written(opened.missed)} coins after you had left. They are in your balance.`);
};

/** Reloads the page once the server answers. Without a line, the browser's own error page would take its place. */
const tryAgain = async (failure: unknown): Promise<void> => {
  await notice(failure instanceof Refused ? failure.message : 'The game could not be loaded.', 'Try again');
  // If the server still fails, this function runs again with the new error, so the notice returns
  // until an attempt succeeds.
  await server.open().then(() => location.reload(), tryAgain);
};

start().catch(tryAgain);
