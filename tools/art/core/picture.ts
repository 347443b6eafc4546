import { Resvg } from '@resvg/resvg-js';
import sharp, { type Sharp } from 'sharp';
import { fontFiles } from './fonts';
import { definitionsIn } from './paint';

/** Everything that can be rendered. `draw` returns SVG markup in a box from 0, 0 to width, height. */
export interface Picture {
  width: number;
  height: number;
  /** Pixels for each unit of the drawing. */
  scale?: number;
  /** Skips palette quantisation, for large soft gradients that would show banding. */
  smooth?: boolean;
  draw: () => string;
}

/** Pictures by their name below the folder of images. */
export type Pictures = Record<string, Picture>;

/**
 * resvg-js 2.6 cuts a half-transparent part off where it is more than twice as high or wide as the canvas, however
 * little of it is seen. So small pictures are drawn in the corner of a larger canvas.
 */
const canvasOf = ({ width, height }: Picture) =>
  width > 600 ? { width, height } : { width: Math.ceil(width * 1.7), height: Math.ceil(height * 1.7) };

export const svg = (picture: Picture) => {
  const { width, height } = canvasOf(picture);
  const drawing = picture.draw();
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `<defs>${definitionsIn(drawing)}</defs>${drawing}</svg>`
  );
};

/** Rasterises the markup from `svg`. */
export const render = ({ width, height, scale = 1 }: Picture, markup: string) => {
  const canvas = new Resvg(markup, {
    fitTo: { mode: 'zoom', value: scale },
    font: { fontFiles: fontFiles(), loadSystemFonts: false, defaultFontFamily: 'Poppins' },
  }).render();
  const seen = { left: 0, top: 0, width: Math.round(width * scale), height: Math.round(height * scale) };
  return sharp(canvas.asPng()).extract(seen);
};

/** The size limit of an opaque picture, in bytes: these fill the screen and are needed early. */
const HEAVIEST_PHOTO = 240_000;

const jpg = async (rendered: Sharp, quality = 84): Promise<Buffer> => {
  const file = await rendered.clone().flatten().jpeg({ quality, mozjpeg: true }).toBuffer();
  return file.length > HEAVIEST_PHOTO && quality > 50 ? jpg(rendered, quality - 6) : file;
};

/** Below this number of pixels a picture is not quantised: it is small anyway, and a palette shows banding. */
const SMALL = 25_000;

const png = (rendered: Sharp, { width, height, scale = 1, smooth }: Picture) =>
  smooth || width * height * scale ** 2 < SMALL
    ? rendered.png({ compressionLevel: 9 }).toBuffer()
    : rendered.png({ palette: true, effort: 8, dither: 0.8 }).toBuffer();

/** Encodes a picture in the format of its file extension, as small as possible without visible loss. */
export const packed = (name: string, picture: Picture, markup: string): Promise<Buffer> => {
  const rendered = render(picture, markup);
  return name.endsWith('.jpg') ? jpg(rendered) : png(rendered, picture);
};
