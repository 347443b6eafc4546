import { existsSync } from 'node:fs';
import path from 'node:path';
import { edition } from '../config/edition';

/** The folders of the pictures that the app loads at run time: the edition's own, then the common one. */
export const PICTURE_FOLDERS = [edition, 'common'].map((name) => path.join(__dirname, 'pictures', name));
export const PICTURES_PATH = '/cdn';

export const IMAGES = '/app/images';
export const IMAGES_PATH = `${PICTURES_PATH}${IMAGES}`;
export const imagesAt = (address: string) => `${address}${IMAGES_PATH}`;

/** Finds the first of these pictures that exists, and returns its folder and name. */
export const findPicture = (names: string[]) =>
  names
    .flatMap((name) => PICTURE_FOLDERS.map((folder) => ({ folder, name })))
    .find(({ folder, name }) => existsSync(path.join(folder, name)));
