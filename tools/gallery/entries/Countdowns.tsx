/*
 * Shows the countdown components at different distances from their end. One list of end times,
 * computed from the moment the page was first rendered, feeds each row, so a column can be
 * compared across the kinds. The store provider wraps the whole page.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CountdownTimer } from '#/components/countdown/CountdownTimer';
import { TimeRemainingText } from '#/components/countdown/TimeRemainingText';
import { counterTypes } from '#/shared/countdown';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { Row, Shelf } from '../Shelf';
import { WithStore } from '../WithStore';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const style = { fontSize: rf(14) };

export default function Countdowns() {
  // React calls the passed function once, for the first render. Reading the clock on each render
  // would push the ends forward and change the keys made from them, which would mount the timers
  // anew.
  const [start] = useState(Date.now);
  // The first end is 2 days and 2 hours ahead, the last already an hour past.
  const ends = [50 * HOUR, 3 * HOUR, 30 * MINUTE, 5000, -HOUR].map((left) => start + left);
  return (
    <WithStore>
      <Shelf>
        <Row title="TimeRemainingText: plain, then as each kind; with days, hours, minutes, seconds and nothing left">
          {ends.map((end) => (
            <TimeRemainingText key={end} until={end} style={style} />
          ))}
        </Row>
        {(['MISSION_CARD', 'MISSION_GRAND_CARD', 'EVENTS', 'SNEAK_PEEK'] as const).map((kind) => (
          <Row key={kind} title={kind}>
            {ends.map((end) => (
              <TimeRemainingText
                key={end}
                until={end}
                counterType={counterTypes[kind]}
                strokeColor="#2b0452"
                style={style}
              />
            ))}
          </Row>
        ))}
        <Row title="CountdownTimer: calm, soon, in the last hour, over">
          {ends.map((end) => (
            <View key={end} style={{ width: rf(100), height: rf(60), backgroundColor: '#0003' }}>
              <CountdownTimer endDate={end} />
            </View>
          ))}
        </Row>
      </Shelf>
    </WithStore>
  );
}
