import barFrame from '@edition/images/AssetPreloader/Loading_Bar_Inset.png';
import header from '@edition/images/Full_Modal_Header.png';
import backing from '@edition/images/Modal_Backing_9Slice.png';
import close from '@edition/images/CloseButton.png';
import primary from '@edition/images/RoundedRect_Primary.png';
import { NineSliceImage } from '#/components/image/NineSliceImage';
import {
  closeButtonNineSlice,
  fullModalHeaderNineSlice,
  loadingBarInsetNineSlice,
  modalBackingNineSlice,
  roundedRectNineSlice,
  roundedRectWideNineSlice,
} from '#/components/image/nineSliceRecords';
import { FontText } from '#/components/text/FontText';
import { Row, Shelf } from '../Shelf';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export default function NineSlices() {
  return (
    <Shelf>
      <Row title="A button's face: as high as its box, and longer">
        {[80, 160, 320].map((width) => (
          <NineSliceImage
            key={width}
            source={primary}
            ibw={roundedRectNineSlice}
            style={{ width, height: 48 }}
            innerStyle={centred}
          >
            <FontText weight={700}>{width}</FontText>
          </NineSliceImage>
        ))}
      </Row>
      <Row title="The same, scaled as a whole">
        <NineSliceImage source={primary} ibw={roundedRectWideNineSlice} style={{ width: 160, height: 48 }} />
        <NineSliceImage
          source={close}
          ibw={closeButtonNineSlice}
          style={{ width: 48, height: 48 }}
          resizeMode="contain"
        />
      </Row>
      <Row title="Frames and headers of dialogs">
        {[150, 400].map((width) => (
          <NineSliceImage
            key={width}
            source={backing}
            ibw={modalBackingNineSlice}
            manualAssetScale={0.5}
            style={{ width, height: width / 2 }}
          />
        ))}
        <NineSliceImage source={header} ibw={fullModalHeaderNineSlice} style={{ width: 400, height: 50 }} />
      </Row>
      <Row title="A bar's frame, with the size of its inner box">
        <NineSliceImage source={barFrame} ibw={loadingBarInsetNineSlice} style={{ width: 300, height: 30 }}>
          {({ width, height }) => <FontText style={{ textAlign: 'center' }}>{`${width} x ${height}`}</FontText>}
        </NineSliceImage>
      </Row>
    </Shelf>
  );
}
