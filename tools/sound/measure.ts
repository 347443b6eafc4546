// Measures the encoded files: length, loudness, peak, start and loop seam.
import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { join } from 'node:path';
import { folderOf } from './files';
import { RATE, samples, type Stereo } from './core/signal';
import { loudestMoment, loudness } from './mix/loudness';
import { SOUNDS } from './sounds';

const decode = (path: string): Stereo => {
  const options = ['-v', 'error', '-i', path, '-f', 'f32le', '-ac', '2', '-ar', String(RATE), '-'];
  const { stdout } = spawnSync('ffmpeg', options, { maxBuffer: 2 ** 28 });
  const both = new Float32Array(stdout.buffer.slice(stdout.byteOffset, stdout.byteOffset + stdout.length));
  return { left: both.filter((_, i) => i % 2 === 0), right: both.filter((_, i) => i % 2 === 1) };
};

const db = (value: number) => (20 * Math.log10(Math.max(value, 1e-6))).toFixed(1);
const highest = (side: Float32Array) => side.reduce((top, value) => Math.max(top, Math.abs(value)), 0);

/** The loudest sample just before the end and just after the start: what a late restart would cut. */
const seam = ({ left }: Stereo) =>
  Math.max(highest(left.slice(0, samples(0.003))), highest(left.slice(-samples(0.01))));

const rows = Object.entries(SOUNDS).map(([name, { loop = false }]) => {
  const file = join(folderOf(name), `${name}.mp3`);
  const sound = decode(file);
  const peak = Math.max(highest(sound.left), highest(sound.right));
  return {
    name,
    seconds: (sound.left.length / RATE).toFixed(2),
    kB: Math.round(statSync(file).size / 1000),
    LUFS: (loop ? loudness(sound) : loudestMoment(sound)).toFixed(1),
    peak: db(peak),
    'starts after ms': ((sound.left.findIndex((value) => Math.abs(value) > peak / 50) / RATE) * 1000).toFixed(1),
    seam: loop ? db(seam(sound)) : '',
  };
});
console.table(rows);
console.log(`${rows.reduce((all, row) => all + row.kB, 0)} kB together`);
