/*
 * Mounts a small Expo app that switches between a horizontal list of tiles and a page with an
 * iframe, by a single flag. The benchmark's lookAtPage finds its elements by the tile label, the
 * text in the frame and the word on the back button, so these must change together.
 */
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

const TILES = Array.from({ length: 12 }, (_, at) => `Tile ${at + 1}`);

/** The baseline for the benchmark: an app with only a list of plain tiles, each of which opens an empty page. */
const Shell = () => {
  const [isPageOpen, setIsPageOpen] = useState(false);
  // The empty list keeps the mark from being set again on return from the page, and void drops the
  // mark, since an effect may return only a cleanup function.
  useEffect(() => void performance.mark('shell'), []);

  if (isPageOpen) {
    return (
      <View style={styles.fill}>
        <iframe title="Page" sandbox="" srcDoc="<p>Page</p>" />
        <Pressable role="button" onPress={() => setIsPageOpen(false)}>
          <Text>Back</Text>
        </Pressable>
      </View>
    );
  }
  return (
    <ScrollView horizontal style={styles.fill} contentContainerStyle={styles.list}>
      {TILES.map((name) => (
        <Pressable key={name} role="button" style={styles.tile} onPress={() => setIsPageOpen(true)}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: '#fff' },
  list: { paddingVertical: 60 },
  tile: { width: 140, margin: 10, backgroundColor: '#ccc' },
});

registerRootComponent(Shell);
