import { Asset } from 'expo-asset';
import { useLayoutEffect, useRef } from 'react';
import { shownScale } from '../../platform/measure/shownScale.web';
import type { SlicedPictureProps } from './slices';
import { strips } from './strips';

const addressOf = (source: SlicedPictureProps['source']) => {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return typeof source === 'string' ? source : source.uri;
};

/** Loaded once, so that the next popup has its panel in its first frame. */
const images = new Map<string, HTMLImageElement>();

const imageAt = (address: string) => {
  const known = images.get(address);
  if (known) return known;
  const image = new Image();
  image.src = address;
  image.addEventListener('error', () => images.delete(address));
  images.set(address, image);
  return image;
};

type Slices = Omit<SlicedPictureProps, 'source'>;

const draw = (canvas: HTMLCanvasElement, image: HTMLImageElement, { cuts, borders, isSizedByHeight }: Slices) => {
  const { clientWidth, clientHeight } = canvas;
  if (!image.naturalWidth || !clientWidth || !clientHeight) return;
  const density = window.devicePixelRatio * shownScale();
  const width = Math.round(clientWidth * density);
  const height = Math.round(clientHeight * density);
  Object.assign(canvas, { width, height });
  const unit = isSizedByHeight ? height : density;
  const columns = strips(width, [borders.left * unit, borders.right * unit], [cuts.left, cuts.right], Math.round);
  const rows = strips(height, [borders.top * unit, borders.bottom * unit], [cuts.top, cuts.bottom], Math.round);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  for (const row of rows)
    for (const column of columns)
      context.drawImage(
        image,
        column.cutFrom * image.naturalWidth,
        row.cutFrom * image.naturalHeight,
        (column.cutTo - column.cutFrom) * image.naturalWidth,
        (row.cutTo - row.cutFrom) * image.naturalHeight,
        column.from,
        row.from,
        column.to - column.from,
        row.to - row.from,
      );
};

/**
 * Fills its parent with a picture whose borders keep their size. A `border-image` would need no canvas, but it places its
 * slices on whole points: at a pixel density of 1.5, or in the device frame, hairlines show between them.
 */
export const SlicedPicture = ({ source, ...slices }: SlicedPictureProps) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const address = addressOf(source);
  const shape = JSON.stringify(slices);

  // Before the first paint, so that no popup shows without its panel.
  useLayoutEffect(() => {
    const surface = canvas.current;
    if (!surface || !address) return undefined;
    const image = imageAt(address);
    const redraw = () => draw(surface, image, JSON.parse(shape) as Slices);
    const observer = new ResizeObserver(redraw);
    observer.observe(surface);
    image.addEventListener('load', redraw);
    // The page scales the app to the window, which changes no size within it.
    window.addEventListener('resize', redraw);
    return () => {
      observer.disconnect();
      image.removeEventListener('load', redraw);
      window.removeEventListener('resize', redraw);
    };
  }, [address, shape]);

  return <canvas ref={canvas} aria-hidden style={{ position: 'absolute', inset: 0, width: '100%', height: '100%' }} />;
};
