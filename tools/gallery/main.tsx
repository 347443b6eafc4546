import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '#/app/store';
import { FontText } from '#/components/text/FontText';
import { useAppFonts } from '#/theme/useAppFonts';

const files = require.context('./entries', false, /\.tsx$/);
const entries = files.keys().map((file) => ({
  name: file.slice('./'.length, -'.tsx'.length),
  Entry: (files(file) as { default: ComponentType }).default,
}));

/** Renders the entry named in the URL (`?show=Button`), else the list of all entries. */
const Gallery = () => {
  const asked = new URLSearchParams(window.location.search).get('show');
  const Entry = entries.find(({ name }) => name === asked)?.Entry;
  if (!useAppFonts()) return null;
  if (Entry) {
    return (
      <Provider store={store}>
        <Entry />
      </Provider>
    );
  }
  return (
    <ScrollView contentContainerStyle={{ padding: 20, gap: 10 }}>
      {entries.map(({ name }) => (
        <FontText key={name} onPress={() => window.location.assign(`?show=${name}`)}>
          {name}
        </FontText>
      ))}
    </ScrollView>
  );
};

registerRootComponent(Gallery);
