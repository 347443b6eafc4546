import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { ownOnly } from '../ownOnly';

/** Missions: none yet. */
export const missionRoutes = ({ service }: Doors) => {
  service.get(`${Endpoints.MISSIONS_PLAYER}/:id`, (call) => {
    ownOnly(call);
    return {
      missionsFeatureState: {
        missionsFeature: {
          missionsFeatureId: 1,
          missionsGameplayStatus: 'PENDING',
          isTutorialComplete: false,
          startTimestamp: null,
          endTimestamp: null,
          assetsPackageId: '',
        },
        missions: [],
      },
    };
  });
};
