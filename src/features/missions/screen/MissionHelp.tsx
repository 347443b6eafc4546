/*
 * Shows an info button and, in a full-screen layer, a small pager over tutorial pictures. Two
 * pieces of local state drive it: whether the layer is open and which page it shows. The pictures
 * come from the asset map, looked up by the keys in PAGES.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '#/components/button/IconButton';
import { InfoButton } from '#/components/button/InfoButton';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { Picture } from '#/components/image/Picture';
import { DIMMED } from '#/features/missions/card/cardOpacity';
import { sendMissionsEvent } from '#/features/missions/sendMissionsEvent';
import { MISSIONS_EVENT_TYPES } from '#/shared/MissionsConstants';
import type { AssetsMap } from '#/state/assetsPackage';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp, wp } from '#/theme/responsiveSize';

/**
 * The order here is the page order, and the length sets both the spoken page count and where
 * Forward disappears.
 */
const PAGES = ['TUTORIAL_INFO_SCREEN_STEP_1', 'TUTORIAL_INFO_SCREEN_STEP_2', 'TUTORIAL_INFO_SCREEN_STEP_3'] as const;
/**
 * Also sets how far the buttons hang over the page's edge: at 55, the arrows by about 18 and Close
 * by about 14.
 */
const BUTTON = tabletPhone(wp(7), 55);

type Props = { activeTutorial: boolean; missionsAssets: AssetsMap };

/** The help button and the three pages that it opens. */
export const MissionHelp = ({ activeTutorial, missionsAssets }: Props) => {
  const [isOpen, setOpen] = useState(false);
  // Counts from 0; the label adds 1, so the last page reads "Page 3 of 3".
  const [page, setPage] = useState(0);
  // Both arrows share this one picture, which points back; the forward style mirrors it.
  const arrow = { source: missionsAssets.TUTORIAL_INFO_SCREEN_ARROW, sign: '‹', size: BUTTON };

  // Closing keeps the page number, so without the reset the help would reopen on the page last
  // seen.
  const open = () => {
    sendMissionsEvent(MISSIONS_EVENT_TYPES.MISSIONS_OPEN_INFO_SCREEN);
    setPage(0);
    setOpen(true);
  };

  // Back is missing on the first page and Forward on the last, which keeps the page between 0 and
  // 2. The non-null assertion on PAGES[page] relies on that.
  return (
    <>
      <InfoButton
        label="How missions work"
        source={missionsAssets.TUTORIAL_INFO_BUTTON}
        opacity={activeTutorial ? DIMMED : 1}
        onPress={open}
      />
      <FullScreenLayer isVisible={isOpen}>
        <View aria-label={`Page ${page + 1} of ${PAGES.length}`} style={styles.page}>
          <Picture source={missionsAssets[PAGES[page]!]} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          {page > 0 && <IconButton label="Back" {...arrow} onPress={() => setPage(page - 1)} style={styles.back} />}
          {page < PAGES.length - 1 && (
            <IconButton label="Forward" {...arrow} onPress={() => setPage(page + 1)} style={styles.forward} />
          )}
          <IconButton
            label="Close"
            source={missionsAssets.TUTORIAL_INFO_SCREEN_CLOSE_BTN}
            sign="×"
            size={BUTTON}
            onPress={() => setOpen(false)}
            style={styles.close}
          />
        </View>
      </FullScreenLayer>
    </>
  );
};

/**
 * The height gives way on short screens: if wp(40) is 340 and hp(92) is 331, the page is 331 high
 * and its picture is stretched to fit.
 */
const styles = StyleSheet.create({
  page: { width: wp(80), height: Math.min(wp(40), hp(92)), justifyContent: 'center' },
  back: { position: 'absolute', left: -BUTTON / 3 },
  forward: { position: 'absolute', right: -BUTTON / 3, transform: [{ scaleX: -1 }] },
  close: { position: 'absolute', top: 0, right: -BUTTON / 4 },
});
