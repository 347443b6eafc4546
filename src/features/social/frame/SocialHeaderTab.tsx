/*
 * Draws one tab of the frame's header: a title and, for a count above zero, a badge beside it.
 */
import { Pressable, StyleSheet } from 'react-native';
import { NotificationBadge } from '#/components/badge/NotificationBadge';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';
import { wp } from '#/theme/responsiveSize';
import { HeaderTitle } from './HeaderTitle';

/**
 * A missing `count` and 0 are treated alike: no badge, and the label is the title alone. With
 * "Messages" and 3 the label is "Messages, 3".
 */
type Props = { title: string; count?: number; isActive: boolean; onPress: () => void };

export const SocialHeaderTab = ({ title, count, isActive, onPress }: Props) => (
  <Pressable
    role="tab"
    aria-label={count ? `${title}, ${count}` : title}
    aria-selected={isActive}
    onPress={onPress}
    style={dimWhenPressed(styles.tab)}
  >
    <HeaderTitle title={title} />
    {count ? <NotificationBadge count={count} theme={styles.badge} textStyle={styles.count} /> : null}
  </Pressable>
);

/**
 * `flex: 1` gives the tabs equal widths.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(1) },
  badge: { position: 'relative', width: wp(2.2), height: wp(2.2) },
  count: { fontSize: wp(1.35), lineHeight: wp(1.9) },
});
