import { readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { Endpoints } from '#/shared/endpoints';
import type { Router } from '../router';
import { IMAGES, imagesAt, PICTURE_FOLDERS } from '../pictures';
import { Refusal } from '../refusal';

const FOLDER = 'assetsManager';

const entriesOf = (folder: string) => {
  try {
    return readdirSync(folder, { withFileTypes: true });
  } catch {
    return [];
  }
};
const foldersIn = (folder: string) => entriesOf(folder).filter((entry) => entry.isDirectory());

/** Lists every file of a package with its modification time as a version. */
const itemsIn = (folder: string, inner = ''): [string, number][] =>
  entriesOf(path.join(folder, inner)).flatMap((entry) => {
    const name = path.posix.join(inner, entry.name);
    if (entry.isDirectory()) return itemsIn(folder, name);
    return [[name, Math.floor(statSync(path.join(folder, name)).mtimeMs / 1000)]];
  });

const ROOTS = PICTURE_FOLDERS.map((folder) => path.join(folder, IMAGES, FOLDER));

/** A package is a folder: app/images/assetsManager/CATEGORY/ID. An edition may override some of its files. */
const findPackage = (id: string, address: string) => {
  const categories = ROOTS.flatMap(foldersIn).map(({ name }) => name);
  const hasPackage = (category: string) =>
    ROOTS.some((root) => foldersIn(path.join(root, category)).some(({ name }) => name === id));
  const category = categories.find(hasPackage);
  if (!category) return undefined;
  const [own = [], common = []] = ROOTS.map((root) => itemsIn(path.join(root, category, id)));
  return {
    assetsPackageId: id,
    assetsPackageCategory: category,
    baseUrl: `${imagesAt(address)}/${FOLDER}/${category}/${id}/`,
    items: Object.fromEntries([...common, ...own]),
  };
};

/** Picture packages, one or several at once. */
export const assetRoutes = ({ anyone }: Router) => {
  anyone.get(`${Endpoints.ASSETS}/packages`, ({ query: { packageIds = '' }, address }) => {
    const packages = packageIds.split(',').map((id) => findPackage(id, address));
    return {
      assetsPackagesMap: Object.fromEntries(
        packages.flatMap((found) => (found ? [[found.assetsPackageId, found]] : [])),
      ),
    };
  });
  // The browser build has files below the same path: an id has neither a dot nor a slash.
  anyone.get(`${Endpoints.ASSETS}/:id(^[\\w-]+$)`, ({ params, address }) => {
    const assetsPackage = findPackage(params.id ?? '', address);
    if (!assetsPackage) throw new Refusal('There is no such package.', 404);
    return { assetsPackage };
  });
};
