import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NotificationBadge } from '#/components/badge/NotificationBadge';
import { dimWhenPressed } from '#/components/button/dimWhenPressed';

type Props = {
  label: string;
  onPress: () => void;
  isBusy?: boolean;
  style: StyleProp<ViewStyle>;
  /** The badge is hidden without a count. */
  count?: number | string | null;
  badgeStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Its picture, which may reach above the bar. */
  children: ReactNode;
};

/** A button of the bottom bar. */
export const BarButton = ({ label, onPress, isBusy = false, style, count, badgeStyle, testID, children }: Props) => (
  <Pressable
    role="button"
    aria-label={count ? `${label}, ${count}` : label}
    testID={testID}
    aria-busy={isBusy}
    disabled={isBusy}
    onPress={onPress}
    style={dimWhenPressed([style, isBusy && styles.busy])}
  >
    {children}
    {Boolean(count) && <NotificationBadge count={count!} theme={badgeStyle} />}
  </Pressable>
);

const styles = StyleSheet.create({ busy: { opacity: 0.5 } });
