import background from '@edition/images/social/message-background.png';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { getText } from '#/services/texts/getText';
import { frameStyles } from './frameMetrics';
import { HeaderTitle } from './HeaderTitle';

/** The inbox's frame when there is no friends tab. */
export const MessageContainer = ({ children }: { children: ReactNode }) => (
  <View style={frameStyles.area}>
    <Picture source={background} resizeMode="stretch" style={frameStyles.picture} />
    <View style={frameStyles.header}>
      <HeaderTitle title={getText('SOCIAL_MESSAGES_TITLE')} />
    </View>
    <View style={frameStyles.content}>{children}</View>
  </View>
);
