import { callServer, UNREPORTED } from '../../../services/http/callServer';
import { apiGet } from '../../../services/http/requestHelper';
import { Endpoints } from '../../../shared/endpoints';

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
  videoId: string | number;
};

const ask = <Reply>(endpoint: string) => callServer(UNREPORTED, () => apiGet<Reply>({ endpoint }, true));

/** Both calls reject when the server refuses. */
export const WatchAndEarnService = {
  startVideo: () => ask<WatchAndEarnStartReply>(Endpoints.WATCH_AND_EARN_START),
  completeVideo: () => ask<WatchAndEarnCompleteReply>(Endpoints.WATCH_AND_EARN_COMPLETE),
};
