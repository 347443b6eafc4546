import { existsSync } from 'node:fs';
import path from 'node:path';
import { edition } from '../config/edition';

/** Where the pictures lie that the app loads while it runs: the edition's own, then those that all editions share. */
export const PICTURE_FOLDERS = [edition, 'common'].map((name) => path.join(__dirname, 'pictures', name));
export const PICTURES_PATH = '/cdn';

export const IMAGES = '/app/images';
export const IMAGES_PATH = `${PICTURES_PATH}${IMAGES}`;
export const imagesAt = (address: string) => `${address}${IMAGES_PATH}`;

/** The folder that has the first of these pictures, and its name there. */
export const findPicture = (names: string[]) =>
  names
    .flatMap((name) => PICTURE_FOLDERS.map((folder) => ({ folder, name })))
    .find(({ folder, name }) => existsSync(path.join(folder, name)));
