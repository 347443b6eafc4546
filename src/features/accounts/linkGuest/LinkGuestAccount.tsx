/*
 * Lays out the buttons that link a guest account, in two editions. The default row hands the
 * options it does not use itself to each button; the plix row takes no options and has no e-mail
 * button. Both ask at render time whether Facebook is available, and both offer the one store
 * service of the platform. The row keeps no state, since each button runs its own link.
 */
import divider from '@edition/images/Settings/Settings_Divider.png';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '#/components/image/Picture';
import { availableLoginMethodsCount } from '#/features/accounts/availableLoginMethodsCount';
import { IS_IOS } from '#/platform/device/platformChecks';
import { generateRender } from '#/shared/editions';
import type { LinkOptionProps } from './LinkButton';
import { MemberLinkOption } from './MemberLinkOption';
import { SocialLinkOption } from './SocialLinkOption';

type Props = LinkOptionProps & {
  rowWrapperStyles?: StyleProp<ViewStyle>;
  /** The row is inside a notice and needs no dividers. */
  isFriendsInvite?: boolean;
};

const STORE_SERVICE = IS_IOS ? 'apple' : 'google';

const Divider = () => <Picture source={divider} resizeMode="stretch" style={styles.divider} />;

/** A row with one button for each way to link a guest account. */
export const DefaultLinkGuestAccount = ({ rowWrapperStyles, isFriendsInvite = false, ...option }: Props) => {
  const { isFacebookAvailable } = availableLoginMethodsCount();
  // In the settings neither prop is given, so !undefined && !false is true and the dividers show.
  // isActionCommand is read from option, not taken out of it, because the buttons receive it too.
  const hasDividers = !option.isActionCommand && !isFriendsInvite;
  return (
    <>
      {hasDividers && <Divider />}
      <View style={[styles.row, rowWrapperStyles]}>
        {isFacebookAvailable && <SocialLinkOption {...option} service="facebook" />}
        <MemberLinkOption {...option} />
        <SocialLinkOption {...option} service={STORE_SERVICE} />
      </View>
      {hasDividers && <Divider />}
    </>
  );
};

const PlixLinkAccount = () => {
  const { isFacebookAvailable } = availableLoginMethodsCount();
  return (
    <>
      <Divider />
      <View style={[styles.row, styles.spread]}>
        <SocialLinkOption service={STORE_SERVICE} />
        {isFacebookAvailable && <SocialLinkOption service="facebook" />}
      </View>
      <Divider />
    </>
  );
};

/** The link buttons as the settings show them. */
export const LinkGuestAccount = generateRender({ default: () => <DefaultLinkGuestAccount />, plix: PlixLinkAccount });

/**
 * In the plix row spread comes after row and wins. If two buttons leave 120 points free,
 * space-evenly makes gaps of 40, 40 and 40, space-around of 30, 60 and 30.
 */
const styles = StyleSheet.create({
  divider: { width: '100%', height: 1 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  spread: { justifyContent: 'space-around' },
});
