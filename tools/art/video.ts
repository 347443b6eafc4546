// Makes the video that the local back-end shows for a reward: `npm run art:video`. Needs ffmpeg.
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fan } from './core/geometry';
import { radialAt, stop } from './core/paint';
import { render, svg } from './core/picture';
import { at, box, path } from './core/shapes';
import { inEdition } from './editions';
import { coinBurst } from './objects/coinHeaps';
import { gift } from './objects/gift';
import { slotMachine } from './objects/slotMachine';
import { wheel } from './objects/wheel';
import { headline, lines } from './pictures/poster';

const FILE = 'backend/pictures/common/app/videos/watch-and-earn.mp4';
const [WIDTH, HEIGHT] = [960, 540];
const SCENE_SECONDS = 2;
const RAYS = 1120;

const SCENES = [
  { title: 'PLAY NEW GAMES', words: 'Every level opens more', subject: () => at(0, 0, slotMachine(), { scale: 1.4 }) },
  { title: 'SPIN EVERY DAY', words: 'Your streak makes it bigger', subject: () => at(0, 8, wheel(), { scale: 0.64 }) },
  { title: 'COINS FOR YOU!', words: 'Thanks for watching', subject: () => at(0, 0, gift(), { scale: 1.4 }) },
];

const rays = () => {
  const ground = radialAt([stop(0, '#e86af0'), stop(0.4, '#8a1fc0'), stop(1, '#2a0650')], [0, 0], RAYS / 2);
  const half = RAYS / 2;
  return at(half, half, box(-half, -half, RAYS, RAYS, 0, ground) + path(fan(18, RAYS), '#ffffff', { opacity: 0.1 }));
};

const scene = ({ title, words, subject }: (typeof SCENES)[number], seed: number) =>
  at(WIDTH / 2, 296, coinBurst({ radius: 430, count: 28, smallest: 26, largest: 74, flat: 0.4, seed }) + subject()) +
  at(WIDTH / 2, 108, headline(title, 800, 76)) +
  at(WIDTH / 2, 496, lines([words], 30, '#ffffff', 700));

const save = async (file: string, width: number, height: number, draw: () => string) => {
  const picture = { width, height, draw };
  await render(
    picture,
    inEdition('kez', () => svg(picture)),
  )
    .png()
    .toFile(file);
  return file;
};

/** Turning rays, over which each scene drops in, floats and makes way for the next. */
const filters = () => {
  const steps = SCENES.map((_scene, index) => {
    const start = index * SCENE_SECONDS;
    const y = `-${HEIGHT}*exp(-7*(t-${start}))*cos(9*(t-${start}))+5*sin(4*t)`;
    return `[v${index}][${index + 1}]overlay=y='${y}':enable='gte(t,${start})*lt(t,${start + SCENE_SECONDS})'[v${index + 1}]`;
  });
  return [`[0]rotate=t*0.25:ow=${WIDTH}:oh=${HEIGHT},vignette[v0]`, ...steps].join(';');
};

const makeVideo = async () => {
  const folder = mkdtempSync(join(tmpdir(), 'video-'));
  const pictures = await Promise.all([
    save(join(folder, 'rays.png'), RAYS, RAYS, rays),
    ...SCENES.map((one, index) => save(join(folder, `${index}.png`), WIDTH, HEIGHT, () => scene(one, index + 3))),
  ]);
  mkdirSync(dirname(FILE), { recursive: true });
  const inputs = pictures.flatMap((file) => ['-loop', '1', '-framerate', '30', '-i', file]);
  const output = `-map [v${SCENES.length}] -t ${SCENES.length * SCENE_SECONDS} -c:v libx264 -crf 29 -pix_fmt yuv420p -movflags +faststart`;
  execFileSync('ffmpeg', ['-y', '-v', 'error', ...inputs, '-filter_complex', filters(), ...output.split(' '), FILE]);
  rmSync(folder, { recursive: true });
};

void makeVideo();
