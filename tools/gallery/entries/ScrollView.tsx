import { View } from 'react-native';
import { ScrollViewWithCustomBar } from '#/components/scroll/ScrollViewWithCustomBar';
import { FontText } from '#/components/text/FontText';
import { Row, Shelf } from '../Shelf';

const lines = (count: number) =>
  Array.from({ length: count }, (_line, at) => <FontText key={at}>{`Line ${at + 1} of ${count}`}</FontText>);

export default function ScrollView() {
  return (
    <Shelf>
      <Row title="Longer than its frame; short enough; a bar of other colours, further in">
        <View style={{ width: 200, height: 200 }}>
          <ScrollViewWithCustomBar>{lines(40)}</ScrollViewWithCustomBar>
        </View>
        <View style={{ width: 200, height: 200 }}>
          <ScrollViewWithCustomBar>{lines(4)}</ScrollViewWithCustomBar>
        </View>
        <View style={{ width: 200, height: 200 }}>
          <ScrollViewWithCustomBar barColor="#ffb300" barBackground="#0006" barInsetStyles={{ right: 40 }}>
            {lines(15)}
          </ScrollViewWithCustomBar>
        </View>
      </Row>
    </Shelf>
  );
}
