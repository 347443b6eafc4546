/*
 * Draws one slide of promotion banners and fades it in or out as `isShown` changes. The parent
 * stacks several of these, so during a change one slide fades out while another fades in over the
 * same area. A hidden slide stays mounted but takes no touches and lies below the shown one.
 * Presses go to the parent together with the banner's number, counted from 1.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { Picture } from '#/components/image/Picture';
import { promoImageAddress } from '#/features/games/promotions/promoImageAddress';
import { promotionName } from '#/features/games/promotions/promotionName';
import { onAnimationThread } from '#/platform/animation';
import { outOfSight } from '#/platform/focus';
import type { Promotion } from '#/state/featureRecords';
import { useAppSelector } from '#/state/store';

const FADE_MS = 800;

const useFade = (isShown: boolean) => {
  // Made once per mount. A slide that mounts as shown starts at 1 and so appears without a fade.
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: FADE_MS,
      // Linear, so that the opacities of the leaving and the entering slide add up to 1: after 400
      // of 800 ms both are at 0.5.
      easing: (time) => time,
      ...onAnimationThread,
    });
    fade.start();
    // A change in mid-fade stops the running animation, and the next one goes on from the opacity
    // reached.
    return () => fade.stop();
  }, [opacity, isShown]);
  return opacity;
};

type Props = { banners: Promotion[]; isShown: boolean; onPress: (banner: Promotion, bannerNumber: number) => void };

/** One slide: a column of banners. All slides stay mounted, stacked, so that no picture is reloaded. */
export const BannerSlide = ({ banners, isShown, onPress }: Props) => {
  const assetsUrls = useAppSelector(({ app }) => app.assetsUrls);
  const opacity = useFade(isShown);
  return (
    <Animated.View
      {...outOfSight(!isShown)}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity, zIndex: isShown ? 1 : 0 }]}
    >
      {banners.map((banner, at) => (
        <Pressable
          // oxlint-disable-next-line react/no-array-index-key -- one picture may be used twice
          key={`${at}-${banner.image}`}
          role="button"
          aria-label={promotionName(banner)}
          style={dimWhenPressed(styles.banner, 0.8)}
          onPress={() => onPress(banner, at + 1)}
        >
          <Picture source={promoImageAddress(assetsUrls, banner)} style={styles.picture} />
        </Pressable>
      ))}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  banner: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});
