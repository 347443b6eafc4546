/*
 * Lays out gallery examples: one component is the scrolling page, the other groups examples under
 * a small title and wraps them onto further lines when they don't fit.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { useThemeContext } from '#/theme/ThemeContext';

/** A page of examples on the edition's background colour. */
export const Shelf = ({ children }: { children: ReactNode }) => {
  // Read through a hook, so a new value in the theme context renders the page again.
  const { backgroundColor } = useThemeContext().SideMenu.GradientContainer;
  return (
    <ScrollView style={{ flex: 1, backgroundColor }} contentContainerStyle={{ padding: 16, gap: 16 }}>
      {children}
    </ScrollView>
  );
};

/** A titled row of examples. */
export const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 4 }}>
    <FontText style={{ fontSize: 11, opacity: 0.7 }}>{title}</FontText>
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>{children}</View>
  </View>
);
