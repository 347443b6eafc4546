import { readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { IMAGE_FOLDER, imagesAt } from '../pictures';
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

/** Every file of a package with a number that changes when the file does. */
const itemsIn = (folder: string, inner = ''): [string, number][] =>
  entriesOf(path.join(folder, inner)).flatMap((entry) => {
    const name = path.posix.join(inner, entry.name);
    if (entry.isDirectory()) return itemsIn(folder, name);
    return [[name, Math.floor(statSync(path.join(folder, name)).mtimeMs / 1000)]];
  });

/** A package is a folder: pictures/app/images/assetsManager/CATEGORY/ID/... */
const findPackage = (id: string, address: string) => {
  const root = path.join(IMAGE_FOLDER, FOLDER);
  const category = foldersIn(root).find(({ name }) =>
    foldersIn(path.join(root, name)).some((entry) => entry.name === id),
  );
  return (
    category && {
      assetsPackageId: id,
      assetsPackageCategory: category.name,
      baseUrl: `${imagesAt(address)}/${FOLDER}/${category.name}/${id}/`,
      items: Object.fromEntries(itemsIn(path.join(root, category.name, id))),
    }
  );
};

/** Picture packages, one or several at once. */
export const assetRoutes = ({ anyone }: Doors) => {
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
