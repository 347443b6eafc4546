import coin from '@edition/images/Coin_Icon.png';
import { useState } from 'react';
import { View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { Tooltip } from '#/components/tooltip/Tooltip';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';

const place = { position: 'relative', width: 220, height: 70, marginVertical: 24 } as const;

export default function Tooltips() {
  const [state, setState] = useState<'in' | 'out'>('in');
  return (
    <Shelf>
      <Row title="Tooltip: a picture and words, the arrow below, content of its own">
        <Tooltip displayText="1,250,000" source={coin} containerStyle={place} />
        <Tooltip displayText="New game" subTitle="Pearl Hollow" bottom containerStyle={place} />
        <Tooltip containerStyle={place} tipStyle={{ left: 20 }}>
          <FontText>Whatever its owner draws.</FontText>
        </Tooltip>
      </Row>
      <Row title="Slides">
        <Choice label="In" onPress={() => setState('in')} />
        <Choice label="Out" onPress={() => setState('out')} />
        <View style={{ width: 220 }}>
          <Tooltip displayText="Level up!" animationState={state} containerStyle={place} />
        </View>
      </Row>
    </Shelf>
  );
}
