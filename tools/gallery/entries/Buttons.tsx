/*
 * Shows the button component with its faces, states and kinds of content. All the buttons share
 * one handler, which raises a count that the first row's title displays, so a press that reaches
 * the handler from anywhere on the page can be seen there. The disabled button gets the handler
 * too, so the count tells whether its presses are held back.
 */
import blue from '@edition/images/RoundedRect_Blue.png';
import danger from '@edition/images/RoundedRect_Danger.png';
import disabled from '@edition/images/RoundedRect_Disabled.png';
import primary from '@edition/images/RoundedRect_Primary.png';
import secondary from '@edition/images/RoundedRect_Secondary.png';
import mark from '@edition/images/Mark.png';
import { useState } from 'react';
import { Button } from '#/components/button/Button';
import { FontText } from '#/components/text/FontText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { Row, Shelf } from '../Shelf';

export default function Buttons() {
  const [presses, setPresses] = useState(0);
  // Adds to the latest count rather than to the one of this render. If two presses are handled
  // before the next render, a count of 5 becomes 7; with `presses + 1` both would write 6, and a
  // lost press would look like the effect of isDebounce.
  const onPress = () => setPresses((count) => count + 1);
  return (
    <Shelf>
      <Row title={`Faces and rims; pressed ${presses} times`}>
        <Button label="Collect" imageSource={primary} textStroke={BUTTON_STROKES.PRIMARY} onPress={onPress} />
        <Button label="Share" imageSource={secondary} textStroke={BUTTON_STROKES.SECONDARY} onPress={onPress} />
        <Button label="Delete" imageSource={danger} textStroke={BUTTON_STROKES.DANGER} onPress={onPress} />
        <Button label="Help" imageSource={blue} textStroke={BUTTON_STROKES.BLUE} onPress={onPress} />
      </Row>
      <Row title="Disabled; takes one press in quick repetitions">
        <Button label="Continue" imageSource={disabled} disabled onPress={onPress} />
        <Button label="Once" imageSource={primary} textStroke={BUTTON_STROKES.PRIMARY} isDebounce onPress={onPress} />
      </Row>
      <Row title="Two lines, an icon, content below the label">
        <Button
          label={['Get more', 'coins now']}
          imageSource={primary}
          textStroke={BUTTON_STROKES.PRIMARY}
          textStyle={{ fontSize: 16, lineHeight: 18 }}
          onPress={onPress}
        />
        <Button
          label="Done"
          imageSource={secondary}
          textStroke={BUTTON_STROKES.SECONDARY}
          buttonIcon={mark}
          onPress={onPress}
        />
        <Button
          label="Buy"
          imageSource={primary}
          textStroke={BUTTON_STROKES.PRIMARY}
          textStyle={{ lineHeight: 24 }}
          onPress={onPress}
        >
          <FontText style={{ fontSize: 11, lineHeight: 12 }}>1h 20m</FontText>
        </Button>
      </Row>
    </Shelf>
  );
}
