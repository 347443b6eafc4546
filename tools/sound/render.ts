// Renders and writes the sounds: `npm run sound`, or some of them with `npm run sound -- win_big --wav`.
import { mkdirSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { FOLDERS, folderOf } from './files';
import { wav, writeMp3 } from './mix/files';
import { master } from './mix/master';
import { SOUNDS } from './sounds';

const words = process.argv.slice(2);
const keepWav = words.includes('--wav');
const names = words.filter((word) => word !== '--wav');

for (const folder of Object.values(FOLDERS)) mkdirSync(folder, { recursive: true });
for (const name of names.length > 0 ? names : Object.keys(SOUNDS)) {
  const sound = SOUNDS[name];
  if (!sound) throw new Error(`No sound is called ${name}`);
  const { make, loop = false, level, kilobits = 112 } = sound;
  const finished = master(make(), { level, loop });
  const file = join(folderOf(name), `${name}.mp3`);
  writeMp3(file, finished, kilobits);
  if (keepWav) writeFileSync(join(FOLDERS.wav, `${name}.wav`), wav(finished));
  console.log(`${name}  ${(statSync(file).size / 1000).toFixed(0)} kB`);
}
