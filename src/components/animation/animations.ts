import type { ComponentType } from 'react';
import type { Animated } from 'react-native';
import { named } from '#/shared/named';
import { CollectCoinsAnimation } from './CollectCoinsAnimation';
import { Glint } from './Glint';
import { Sparkles } from './Sparkles';

/** Places in the app that can show a vector animation. */
export const ANIMATION_TYPE = named([
  'SIDE_MENU_DOT_ANIMATION',
  'NAVIGATION_BAR_ANIMATION',
  'BUY_BUTTON_ANIMATION',
  'BUY_BUTTON_SPARKLE_ANIMATION',
  'MISSION_PROGRESS_ANIMATION',
  'CARD_SPARKLE_ANIMATION',
  'PROMO_BANNER_REGULAR_ANIMATION',
  'PROMO_BANNER_SPECIAL_ANIMATION',
  'COLLECT_COINS_ANIMATION',
  'TIMED_BONUS_FLYING_COINS_ANIMATION',
  'MISSIONS_LOBBY_ICON_ANIMATION',
  'XP_BAR_ANIMATION',
]);
type AnimationType = keyof typeof ANIMATION_TYPE;

/** The timed bonus's coins are not here: their path depends on the layout, so `FlyingCoinsAnimation` draws them itself. */
export const ANIMATION = {
  NAVIGATION_BAR_ANIMATION: Glint,
  BUY_BUTTON_ANIMATION: Glint,
  BUY_BUTTON_SPARKLE_ANIMATION: Sparkles,
  COLLECT_COINS_ANIMATION: CollectCoinsAnimation,
  MISSIONS_LOBBY_ICON_ANIMATION: Sparkles,
  XP_BAR_ANIMATION: Glint,
} satisfies Partial<Record<AnimationType, ComponentType<{ progress: Animated.Value }>>>;
