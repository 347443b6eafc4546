/*
 * Draws a frame with two header tabs and shows the content of the pressed one. The index in
 * `activeTab` drives the background, the selected tab and the visible content together.
 */
import tabBack from '@edition/images/Tabs_Assets/tab-back.png';
import tabFront from '@edition/images/Tabs_Assets/tab-front.png';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { frameStyles } from './frameMetrics';
import { SocialHeaderTab } from './SocialHeaderTab';

/**
 * The title is also the React key of the tab and of its content, so the two titles must differ.
 */
type Tab = { title: string; count?: number; content: ReactNode };

/** Two tabs in one frame. Both contents stay mounted, so that the list keeps its scroll position. */
export const Tabs = ({ tabs }: { tabs: [Tab, Tab] }) => {
  // The frame images show the first tab in front. For index 1 they are mirrored, which works only
  // because there are exactly two tabs; the titles lie outside the mirrored view and stay
  // readable.
  const [activeTab, setActiveTab] = useState(0);
  return (
    <View style={frameStyles.area}>
      <View pointerEvents="none" style={[frameStyles.picture, activeTab !== 0 && styles.mirrored]}>
        <Picture source={tabBack} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <Picture source={tabFront} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </View>
      <View role="tablist" style={frameStyles.header}>
        {tabs.map(({ title, count }, at) => (
          <SocialHeaderTab
            key={title}
            {...{ title, count }}
            isActive={at === activeTab}
            onPress={() => setActiveTab(at)}
          />
        ))}
      </View>
      {tabs.map(({ title, content }, at) => (
        <View key={title} style={[frameStyles.content, at !== activeTab && styles.hidden]}>
          {content}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  mirrored: { transform: [{ scaleX: -1 }] },
  hidden: { display: 'none' },
});
