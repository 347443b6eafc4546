import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import type { GameStorage } from './types';

type Module = Omit<GameStorage, 'canKeep' | 'packageFolder' | 'downloadResource'> & {
  downloadResource: (gameId: string) => Promise<unknown>;
  addListener: (event: 'progressSoFar', listener: (fraction: number) => void) => { remove: () => void };
};

/** The app's own native code. A build may come without it. */
const resources = requireOptionalNativeModule<Module>('CheckResource');
const files = requireOptionalNativeModule<{ bundleDirectory: string }>('FileSystem');

export const gameStorage: GameStorage = {
  canKeep: resources !== null,
  packageFolder: Platform.OS === 'android' ? 'file:///android_asset' : `file://${files?.bundleDirectory ?? ''}`,
  async downloadResource(gameId, onProgress) {
    if (!resources) throw new Error('This build keeps no games on the device.');
    const progress = resources.addListener('progressSoFar', onProgress);
    try {
      return await resources.downloadResource(gameId);
    } finally {
      progress.remove();
    }
  },
  getPathIsAvailable: async (gameId, entryName) => resources?.getPathIsAvailable(gameId, entryName),
  setHighPreservationPriority: async (gameId) => resources?.setHighPreservationPriority(gameId),
  setLowPreservationPriority: async (gameId) => resources?.setLowPreservationPriority(gameId),
};
