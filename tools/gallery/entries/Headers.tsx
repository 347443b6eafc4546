import mark from '@edition/images/Mark.png';
import { View } from 'react-native';
import { NotificationBadge } from '#/components/badge/NotificationBadge';
import { DialogHeader } from '#/components/headers/DialogHeader';
import { Picture } from '#/components/image/Picture';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Row, Shelf } from '../Shelf';

export default function Headers() {
  const { VideoAds } = useThemeContext();
  return (
    <Shelf>
      <Row title="NotificationBadge">
        {[7, 12, '99', '!'].map((count) => (
          <View key={count} style={{ width: wp(6), height: wp(5) }}>
            <Picture source={mark} style={{ width: wp(5), height: wp(5) }} />
            <NotificationBadge count={count} theme={{ top: 0, right: 0 }} />
          </View>
        ))}
      </Row>
      <Row title="DialogHeader">
        <View style={{ width: rf(450), height: rf(200), backgroundColor: '#0003' }}>
          <DialogHeader
            title="Are you sure?"
            subtitle="You will not receive your coins."
            theme={VideoAds.ConfirmText}
          />
        </View>
      </Row>
    </Shelf>
  );
}
