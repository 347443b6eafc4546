import { callServer, type IfPaid, UNREPORTED } from '#/services/http/callServer';
import { apiGet } from '#/services/http/requestHelper';
import { watchPayment } from '#/services/http/watchPayment';
import { Endpoints } from '#/shared/endpoints';
import { store } from '#/state/store';

export type WatchAndEarnStartReply = {
  url: string;
  /** Used instead of `url` where the app runs as a plain web page. */
  web_url: string;
  reward?: { amount: number | string; currency: string };
  /** Identifies this viewing in analytics. */
  videoId: string | number;
};

type WatchAndEarnCompleteReply = {
  videos_left_count: number | string;
  seconds_until_reset: number | string;
  /** Unknown if the reply was lost. */
  videoId?: string | number;
};

const ask = <Reply>(endpoint: string, ifPaid?: IfPaid<NoInfer<Reply>>) =>
  callServer(UNREPORTED, () => apiGet<Reply>({ endpoint }, true), { ifPaid });

/** Both calls reject when the server refuses. */
export const WatchAndEarnService = {
  startVideo: () => ask<WatchAndEarnStartReply>(Endpoints.WATCH_AND_EARN_START),
  completeVideo(coin: number) {
    const { remaining = 0, secondsUntilReset = 0 } = store.getState().videoAds;
    const reply = { videos_left_count: Math.max(remaining - 1, 0), seconds_until_reset: secondsUntilReset };
    return ask<WatchAndEarnCompleteReply>(Endpoints.WATCH_AND_EARN_COMPLETE, watchPayment({ coin }, reply));
  },
};
