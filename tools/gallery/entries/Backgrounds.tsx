/*
 * Shows the images that getAppBackgroundImage gives for two keys side by side. Each is stretched
 * to a box twice as wide as it is high, so an image of another shape appears distorted.
 */
import { Picture } from '#/components/image/Picture';
import { AppBackgroundKeys } from '#/state/app';
import { getAppBackgroundImage } from '#/theme/getAppBackgroundImage';
import { wp } from '#/theme/responsiveSize';
import { Row, Shelf } from '../Shelf';

export default function Backgrounds() {
  return (
    <Shelf>
      <Row title="Behind the lobby, and behind the VIP room">
        {[AppBackgroundKeys.NORMAL, AppBackgroundKeys.VIP_GAMES].map((key) => (
          <Picture
            key={key}
            source={getAppBackgroundImage(key)}
            resizeMode="stretch"
            style={{ width: wp(46), aspectRatio: 2 }}
          />
        ))}
      </Row>
    </Shelf>
  );
}
