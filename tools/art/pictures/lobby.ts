// Room backgrounds, game tile overlays, favourites and sneak peeks.
import { label } from '../controls/label';
import { roundButton } from '../controls/roundButton';
import { layers } from '../controls/surface';
import { glint } from '../core/light';
import { linearAt, vertical } from '../core/paint';
import type { Picture, Pictures } from '../core/picture';
import { at, box, group, path } from '../core/shapes';
import { edition, editionName, type EditionName } from '../editions';
import { gameIcon } from '../icons/gameIcon';
import { GAMES } from '../icons/games';
import { tileShape } from '../icons/tile';
import { motif } from '../motifs';
import { heart } from '../objects/heart';
import { padlock } from '../objects/padlock';
import { lobby as lobbyRoom } from '../places/lobby';
import { HEIGHT, WIDTH } from '../places/stage';
import { vipRoom } from '../places/vipRoom';
import { METALS, OUTLINE, TONES } from '../tones';
import { halo, lines, poster } from './poster';

/** Over a whole game tile. Drawn like the icons themselves, on 300 units. */
const overTile = (draw: () => string): Picture => ({
  width: 256,
  height: 256,
  scale: 1.5,
  draw: () => at(0, 0, draw(), { scale: 256 / 300 }),
});

/** The placeholder shown until a game's icon has loaded. */
const emptyTile = () => {
  const { hall, metal } = edition();
  return (
    path(tileShape(), OUTLINE, { stroke: OUTLINE, strokeWidth: 3 }) +
    path(tileShape(), linearAt(METALS[metal].frame, [0, 10], [0, 290])) +
    path(tileShape(7), linearAt([hall[1], hall[2], hall[3]], [0, 10], [0, 290])) +
    at(150, 148, halo(118)) +
    group(at(150, 148, motif(), { scale: 0.74 }), { opacity: 0.55 })
  );
};

const lock = () => path(tileShape(4), '#0a0416', { opacity: 0.42 }) + at(150, 116, padlock(), { scale: 0.5 });

/** A glowing plate for changing numbers. */
const screenPlate = (width: number, height: number): Picture => ({
  width,
  height,
  scale: 3,
  draw: () => {
    const { layer, shadow } = layers(width - 8, height - 9, (height - 9) * 0.4);
    return at(
      4,
      2,
      shadow(2.4, 1.8) +
        layer(-0.8, OUTLINE) +
        layer(0, vertical(METALS[edition().metal].rim)) +
        layer(2, vertical(['#000000', '#14060e', edition().window[1]])) +
        box(8, 3.4, width - 24, (height - 9) * 0.28, 4, '#ffffff', { opacity: 0.12 }),
    );
  },
});

type GameKey = keyof typeof GAMES;

/**
 * The games that each casino shows first: the middle one, and one to either side. None of them is open from the start,
 * because the sneak peek's poster shows them as locked.
 */
const FAVOURITES: Record<EditionName, readonly [GameKey, GameKey, GameKey]> = {
  dmu: ['roseRegalia', 'sunmane', 'dragonLanterns'],
  corvast: ['scarabNoon', 'idolGrove', 'cogwing'],
  tolve: ['honeyMeadow', 'toucanCove', 'cherryParlour'],
  kez: ['thunderHorn', 'cometFerry', 'bleepArcade'],
  plix: ['lollyParade', 'polarGlow', 'wispManor'],
  vo: ['deepFacet', 'masqueCanal', 'koiCourtyard'],
  quilborne: ['captainGrin', 'polarGlow', 'howlHour'],
};

const icon = (game: GameKey) => at(-150, -150, gameIcon(GAMES[game]).draw());

/**
 * Three games side by side, far enough apart that no name is covered. What is drawn on the outer games is
 * drawn on the middle one too, unless that has a sign of its own.
 */
const threeGames = (outer = '', middle = outer) => {
  const [first, second, third] = FAVOURITES[editionName()];
  return (
    at(-187, 12, icon(second) + outer, { scale: 0.53, turn: -5 }) +
    at(187, 12, icon(third) + outer, { scale: 0.53, turn: 5 }) +
    at(0, 0, icon(first) + middle, { scale: 0.7 })
  );
};

const favourites = () => threeGames(at(104, -104, heart(), { scale: 0.58 }));

/** Locked games, the middle one open for a look. */
const peek = () =>
  threeGames(at(-150, -150, lock()), at(126, -126, roundButton({ size: 94, sign: 'eye', tone: 'blue' })));

const ground = (width: number, draw: string) => at(width / 2, 0, draw);

export const lobby: Pictures = {
  // Slightly darkened, because games and bars are shown in front of it.
  'Lobby_Assets/Background.jpg': {
    width: WIDTH,
    height: HEIGHT,
    scale: 2,
    draw: () => lobbyRoom() + box(0, 0, WIDTH, HEIGHT, 0, edition().hall[3], { opacity: 0.32 }),
  },
  'VIP_Assets/VIP_Background.jpg': { width: WIDTH, height: HEIGHT, scale: 2, draw: vipRoom },
  'Lobby_Assets/Coming_Soon.png': overTile(emptyTile),
  'Lobby_Assets/Games_Lock.png': overTile(lock),
  'Favourites/Heart_ON.png': overTile(() => at(252, 50, heart(), { scale: 0.42 })),
  'Embedded_Games_Assets/DownloadIcon.png': {
    width: 60,
    height: 60,
    scale: 3,
    draw: () => at(30, 29, roundButton({ size: 52, sign: 'download', tone: 'green' })),
  },
  'ProgressiveJackpots/Jackpot_displayed_screen.png': screenPlate(180, 36),
  'SneakPeek/Timer_displayed_screen.png': screenPlate(120, 50),
  'Favourites/Games_Image.png': {
    width: 500,
    height: 240,
    scale: 2,
    draw: () => at(250, 126, halo(240, 0.5) + at(0, 0, favourites(), { scale: 0.9 })),
  },
  'Favorites_Info_Popup/Info_popup.png': poster({
    title: 'FAVORITES UNLOCKED!',
    size: 50,
    scene: () =>
      at(350, 206, favourites(), { scale: 0.96 }) +
      ground(700, at(0, 336, lines(['Hold a game to make it a favorite.'], 17))),
  }),
  'Empty_favorites_Message/Empty_Info.png': {
    width: 560,
    height: 250,
    scale: 2,
    draw: () =>
      at(280, 92, halo(220, 0.5) + heart(), { scale: 0.8 }) +
      at(280, 196, label('NO FAVORITES YET', 30, { ink: TONES[edition().plain].ink, inkWidth: 7 })) +
      at(280, 232, lines(['Press and hold a game to add it here.'], 16)),
  },
  'SneakPeek/sneak_peek_onboarding.png': poster({
    title: 'SNEAK PEEK!',
    scene: () =>
      at(350, 204, peek(), { scale: 0.92 }) +
      ground(700, at(0, 322, lines(['Play locked games for a short time.'], 17))),
    button: "LET'S PLAY",
  }),
  'Promotional_Graphics/Promotional_Graphic.png': {
    width: 560,
    height: 200,
    scale: 2,
    draw: () =>
      at(280, 106, halo(276, 0.36)) +
      at(280, 100, threeGames(), { scale: 0.84 }) +
      at(60, 40, glint(12)) +
      at(512, 160, glint(10)),
  },
};
