import { spawnSync } from 'node:child_process';
import { RATE, type Stereo } from '../core/signal';

const HEADER = 44;

export const wav = ({ left, right }: Stereo): Buffer => {
  const file = Buffer.alloc(HEADER + left.length * 4);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(2, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 4, 28);
  file.writeUInt16LE(4, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(left.length * 4, 40);
  left.forEach((value, i) => {
    file.writeInt16LE(Math.round(value * 32767), HEADER + i * 4);
    file.writeInt16LE(Math.round(right[i]! * 32767), HEADER + i * 4 + 2);
  });
  return file;
};

const PLAIN = '-map_metadata -1 -fflags +bitexact -flags:a +bitexact -id3v2_version 0'.split(' ');

/** The first frame notes how much padding to skip: players that read it loop without a gap. */
export const writeMp3 = (path: string, sound: Stereo, kilobits: number) => {
  const encoder = ['-c:a', 'libmp3lame', '-compression_level', '0', '-b:a', `${kilobits}k`];
  const options = ['-v', 'error', '-y', '-f', 'wav', '-i', 'pipe:0', ...PLAIN, ...encoder, path];
  const run = spawnSync('ffmpeg', options, { input: wav(sound) });
  if (run.error) throw new Error('ffmpeg is needed to write MP3 files', { cause: run.error });
  if (run.status) throw new Error(run.stderr.toString());
};
