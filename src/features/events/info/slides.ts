import type { AssetKey } from '#/shared/assetsKeys';
import type { InfoTopic } from '#/shared/eventRecords';

/** `topic` is the middle of the keys of a slide's title and description. */
export const SLIDES: { topic: InfoTopic; icon: AssetKey }[] = [
  { topic: 'TargetedEvents', icon: 'EVENTS_TUTORIAL_SLIDE_ONE_ICON' },
  { topic: 'Sweepstakes', icon: 'EVENTS_TUTORIAL_SLIDE_TWO_ICON' },
  { topic: 'EarnEntries', icon: 'EVENTS_TUTORIAL_SLIDE_THREE_ICON' },
  { topic: 'CheckYourMessages', icon: 'EVENTS_TUTORIAL_SLIDE_FOUR_ICON' },
];
