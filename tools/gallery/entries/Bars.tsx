/*
 * Shows the progress bar in three settings with one common look. The choices in the second row
 * write a single progress state that the first two bars read, while the third bar gets a label and
 * no progress and so stays as it is.
 */
import coin from '@edition/images/Mark.png';
import { useState } from 'react';
import { View } from 'react-native';
import { Bar } from '#/components/progress/Bar';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';

const track = [
  { offset: '0%', color: 'rgba(33,30,28,1)' },
  { offset: '60%', color: 'rgba(2,81,198,1)' },
];
const fill = [
  { offset: '30%', color: 'rgba(2,101,236,1)' },
  { offset: '50%', color: 'rgba(0,204,255,1)' },
  { offset: '70%', color: 'rgba(2,101,236,1)' },
];
/**
 * The const assertion keeps 'center' a literal type, as a plain string doesn't fit textAlign.
 */
const label = { textAlign: 'center' } as const;

export default function Bars() {
  // None of the choices has the value 35, so the first press on any of them changes the state.
  const [progress, setProgress] = useState(35);
  const look = { backgroundGradientStops: track, fillGradientStops: fill, barTextStyle: label, shineEffect: true };
  return (
    <Shelf>
      <Row title="Bar: level, missions, label only">
        <View style={{ width: tabletPhone(125, 90) }}>
          <Bar {...look} progress={progress} showProgress showPercentage />
        </View>
        <View style={{ width: tabletPhone(200, 115) }}>
          <Bar {...look} progress={progress} showProgress showPercentage barIcon={coin} />
        </View>
        <View style={{ width: wp(15) }}>
          <Bar {...look} label="1,250,000" />
        </View>
      </Row>
      <Row title="Slide to">
        {[0, 20, 50, 95, 100].map((value) => (
          <Choice key={value} label={`${value} %`} onPress={() => setProgress(value)} />
        ))}
      </Row>
    </Shelf>
  );
}
