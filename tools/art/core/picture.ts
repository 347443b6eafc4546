import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { fontFiles } from './fonts';
import { definitionsIn } from './paint';

/** Everything that can be rendered. `draw` returns SVG markup in a box from 0, 0 to width, height. */
export interface Picture {
  width: number;
  height: number;
  /** Pixels for each unit of the drawing. */
  scale?: number;
  /** Keeps every colour, for large soft shades that would show bands in a palette. */
  smooth?: boolean;
  draw: () => string;
}

/** Pictures by their name below the folder of images. */
export type Pictures = Record<string, Picture>;

export const svg = ({ width, height, draw }: Picture) => {
  const drawing = draw();
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<defs>${definitionsIn(drawing)}</defs>${drawing}</svg>`
  );
};

export const render = (markup: string, scale = 1) =>
  new Resvg(markup, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles: fontFiles(), loadSystemFonts: false, defaultFontFamily: 'Poppins' },
  })
    .render()
    .asPng();

/** Largest size of a picture without transparent parts, in bytes: these fill the screen and are needed early. */
const HEAVIEST_PHOTO = 240_000;

const jpg = async (rendered: Buffer, quality = 84): Promise<Buffer> => {
  const file = await sharp(rendered).flatten().jpeg({ quality, mozjpeg: true }).toBuffer();
  return file.length > HEAVIEST_PHOTO && quality > 50 ? jpg(rendered, quality - 6) : file;
};

/** Below this number of pixels a picture keeps all its colours: it is small anyway, and a palette shows bands. */
const SMALL = 25_000;

const png = async (rendered: Buffer, smooth: boolean) => {
  const picture = sharp(rendered);
  const { width, height } = await picture.metadata();
  return smooth || width * height < SMALL
    ? picture.png({ compressionLevel: 9 }).toBuffer()
    : picture.png({ palette: true, effort: 8, dither: 0.8 }).toBuffer();
};

/** Packs a rendered picture for the kind of file that its name says: small, without a loss that anybody sees. */
export const packed = (rendered: Buffer, name: string, smooth = false): Promise<Buffer> =>
  name.endsWith('.jpg') ? jpg(rendered) : png(rendered, smooth);
