/** The props that control a sprite. */
export type Wishes = {
  /** Starts a playback, which runs to the last frame even if this is turned off meanwhile. */
  shouldPlay: boolean;
  /** Shows the first frame, from which the next playback starts. */
  restart: boolean;
  showEnd: boolean;
};

type Sprite = { wishes: Wishes; position: number; shown: number; isPlaying: boolean };

const isAtStart = ({ restart, shouldPlay }: Wishes) => restart && !shouldPlay;

export const newSprite: Sprite = {
  wishes: { shouldPlay: false, restart: false, showEnd: false },
  position: 0,
  shown: 0,
  isPlaying: false,
};

export const follow = (sprite: Sprite, wishes: Wishes, last: number): Sprite => {
  const before = sprite.wishes;
  // Also rewinds a playback whose claim has failed.
  if (isAtStart(wishes) && !isAtStart(before)) return { ...newSprite, wishes };
  return {
    wishes,
    position: wishes.restart === before.restart ? sprite.position : 0,
    shown: wishes.showEnd && !before.showEnd ? last : sprite.shown,
    isPlaying: sprite.isPlaying || (wishes.shouldPlay && !before.shouldPlay),
  };
};

export const step = (sprite: Sprite, last: number): Sprite => {
  if (sprite.position >= last) return { ...sprite, isPlaying: false };
  const position = sprite.position + 1;
  return { ...sprite, position, shown: position };
};
