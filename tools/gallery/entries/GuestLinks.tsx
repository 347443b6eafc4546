import { View } from 'react-native';
import { DefaultLinkGuestAccount, GuestNotice, LinkGuestAccount } from '#/features/accounts/public';
import { Row, Shelf } from '../Shelf';

export default function GuestLinks() {
  return (
    <Shelf>
      <Row title="LinkGuestAccount, in the settings">
        <View style={{ width: '100%', gap: 8 }}>
          <LinkGuestAccount />
        </View>
      </Row>
      <Row title="DefaultLinkGuestAccount, for a command of the server">
        <DefaultLinkGuestAccount isActionCommand linkButtonStyles={{ width: 160, height: 30 }} />
      </Row>
      <Row title="GuestNotice">
        <GuestNotice />
      </Row>
    </Shelf>
  );
}
