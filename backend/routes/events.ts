import { Endpoints } from '../../src/shared/endpoints';
import type { Doors } from '../doors';
import { ownOnly } from '../ownOnly';

/** Events: none yet. */
export const eventRoutes = ({ service }: Doors) => {
  service.get(`${Endpoints.EVENTS_PLAYER}/:id`, (call) => {
    ownOnly(call);
    return {
      eventsFeatureState: {
        eventsFeatureStatus: 'COMING_SOON',
        newEventsCount: 0,
        assetsPackageId: 'events-feature-global-default',
        events: [],
        texts: {
          completedLabel: 'COMPLETED',
          endedLabel: 'ENDED',
          entriesLabel: 'ENTRIES',
          timeLeftLabel: 'TIME LEFT',
        },
      },
      actions: [],
    };
  });
};
