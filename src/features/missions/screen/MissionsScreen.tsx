/*
 * Draws the missions screen in layers: a background picture, the help, at most one notice picture
 * and then a horizontal list of cards. useMissionsRequest supplies both the list and filterData,
 * and a missing filterData means the feature is off, which selects the "coming soon" notice. The
 * asset package is read once here and handed down to the help and to each card.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { cardWidth, rowPadding } from '#/features/missions/card/cardPlaces';
import { MissionCard } from '#/features/missions/card/MissionCard';
import { useMissionsAssets } from '#/features/missions/useMissionsAssets';
import { hasGrandType } from '#/shared/MissionHelpers';
import { useAppSelector } from '#/state/store';
import { tabletPhone } from '#/theme/deviceChoice';
import { hp } from '#/theme/responsiveSize';
import { MissionHelp } from './MissionHelp';
import { useMissionsRequest } from './useMissionsRequest';

/** The grand mission and the explorer missions, as a row of cards. */
export const MissionsScreen = () => {
  const assets = useMissionsAssets();
  const activeTutorial = useAppSelector(({ tutorial }) => tutorial.activeTutorial);
  const { filteredValue: missions, filterData } = useMissionsRequest();
  // A single mission of the grand type still gets its card, yet the "no missions" notice appears
  // too, since there is no explorer mission next to it. The notice then takes the beside style, so
  // that it stands to the right of that card.
  const isGrandAlone = missions.length === 1 && hasGrandType(missions[0]?.missionType);

  return (
    <View testID="missions-screen" style={styles.screen}>
      <Picture source={assets.BACKGROUND} resizeMode="cover" style={styles.background} />
      <MissionHelp activeTutorial={activeTutorial} missionsAssets={assets} />
      {!filterData && <Picture alt="Coming soon" source={assets.COMING_SOON} style={styles.notice} />}
      {filterData && (missions.length === 0 || isGrandAlone) && (
        <Picture alt="No missions" source={assets.NO_MISSIONS} style={[styles.notice, isGrandAlone && styles.beside]} />
      )}
      <FlatList
        horizontal
        data={missions}
        keyExtractor={({ missionId }) => String(missionId)}
        renderItem={({ item, index }) => <MissionCard mission={item} index={index} missionsAssets={assets} />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
};

/**
 * The notices are positioned absolutely, so they take no room from the list. In the style array
 * beside comes after notice and therefore overrides only its left edge, moving it from 25% to 42%
 * or 37%.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { position: 'absolute', top: -30, width: '100%', height: hp(100) },
  notice: { position: 'absolute', left: '25%', width: '50%', height: '100%' },
  beside: { left: tabletPhone('42%', '37%') },
  row: { alignItems: 'center', paddingLeft: rowPadding, paddingRight: cardWidth / 4 },
});
