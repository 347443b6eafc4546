import coins from '@edition/images/Promo_Links_Assets/Coin_Graphic_Sale.png';
import buyNow from '@edition/images/Promo_Links_Assets/Buy_Now_Button.png';
import band from '@edition/images/Light_Divider.png';
import { useState } from 'react';
import { useLeadingDebounce } from '#/components/button/useLeadingDebounce';
import { FullScreenLayer } from '#/components/frames/FullScreenLayer';
import { JSModal } from '#/components/frames/JSModal';
import { GenericMessage } from '#/components/messages/GenericMessage';
import { InvalidLink } from '#/components/messages/InvalidLink';
import { FontText } from '#/components/text/FontText';
import { formatAmount } from '#/shared/numberFormat';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';

const promo = {
  separatorImage: { src: band, style: { width: '90%', height: 110 } },
  coinStackImage: { src: coins, style: { width: 120, height: 100 } },
  buttonImage: { src: buyNow, style: { width: 180, height: 56 } },
} as const;

export default function Layers() {
  const [open, setOpen] = useState<string>();
  const [presses, setPresses] = useState(0);
  const debounce = useLeadingDebounce(1500);
  const close = () => setOpen(undefined);
  return (
    <>
      <Shelf>
        <Row title="FullScreenLayer, GenericMessage, InvalidLink">
          {['Layer', 'Message', 'Promo', 'Invalid link'].map((name) => (
            <Choice key={name} label={name} onPress={() => setOpen(name)} />
          ))}
        </Row>
        <Row title="formatAmount of 1234567.8, '2500' and nothing">
          <FontText>{[1_234_567.8, '2500', undefined].map(formatAmount).join('   ')}</FontText>
        </Row>
        <Row title="useLeadingDebounce(1500)">
          <Choice label={`${presses} presses counted`} onPress={() => debounce(() => setPresses(presses + 1))} />
        </Row>
      </Shelf>
      <FullScreenLayer isVisible={open === 'Layer'} onBackdropPress={close}>
        <FontText>A press on the backdrop closes it.</FontText>
      </FullScreenLayer>
      <JSModal isVisible={open === 'Message' || open === 'Promo'} hideCloseButton>
        <GenericMessage
          title="Congratulations"
          message="You get 25% more coins."
          dismissModal={close}
          {...(open === 'Promo' && promo)}
        />
      </JSModal>
      <JSModal isVisible={open === 'Invalid link'} hideCloseButton>
        <InvalidLink onDismiss={close} />
      </JSModal>
    </>
  );
}
