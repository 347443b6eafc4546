import path from 'node:path';

/** Folder of all pictures that the app loads while it runs. */
export const PICTURES = path.join(__dirname, 'pictures');
export const PICTURES_PATH = '/cdn';

const IMAGES = '/app/images';
export const IMAGE_FOLDER = path.join(PICTURES, IMAGES);
export const IMAGES_PATH = `${PICTURES_PATH}${IMAGES}`;
export const imagesAt = (address: string) => `${address}${IMAGES_PATH}`;
