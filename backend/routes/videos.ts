import { randomUUID } from 'node:crypto';
import { Endpoints } from '#/shared/endpoints';
import { videoStock } from '../bonuses/videos';
import type { Router } from '../router';
import { PICTURES_PATH } from '../pictures';
import { Refusal } from '../refusal';

const OWN_VIDEO = `${PICTURES_PATH}/app/videos/watch-and-earn.mp4`;

/** Rewarded videos, a few each day. Each started viewing is paid once. */
export const videoRoutes = ({ signedIn, backend }: Router) => {
  signedIn.get(Endpoints.WATCH_AND_EARN_START, ({ player, address }) => {
    const { settings, now } = backend;
    if (videoStock(settings, player, now()).left === 0) throw new Refusal('There are no more videos today.');
    const { coins } = settings.videos;
    const url = settings.videos.url || `${address}${OWN_VIDEO}`;
    const videoId = randomUUID();
    player.videos.viewing = { id: videoId, coins, isPaid: false };
    return { success: true, url, web_url: url, reward: { amount: coins, currency: 'coins' }, videoId };
  });

  signedIn.get(Endpoints.WATCH_AND_EARN_COMPLETE, ({ player }) => {
    const stock = () => videoStock(backend.settings, player, backend.now());
    const { viewing } = player.videos;
    if (!viewing.id) throw new Refusal('No video was started.');
    // A retry after a lost reply gets the same reply, without a second payment.
    if (!viewing.isPaid) {
      // Applies a reset that is due first, so that it cannot erase this viewing.
      stock();
      viewing.isPaid = true;
      player.coins += viewing.coins;
      player.videos.watched += 1;
    }
    const { left, secondsUntilReset } = stock();
    return { success: true, videos_left_count: left, seconds_until_reset: secondsUntilReset, videoId: viewing.id };
  });
};
