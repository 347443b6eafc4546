import { useState } from 'react';
import { View } from 'react-native';
import { ComingSoon } from '#/components/frames/ComingSoon';
import { JSModal } from '#/components/frames/JSModal';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { TermsModal } from '#/components/frames/TermsModal';
import { FontText } from '#/components/text/FontText';
import { Choice } from '../Choice';
import { Row, Shelf } from '../Shelf';
import { WithStore } from '../WithStore';

const terms = {
  'Terms and conditions': { title: 'Terms and conditions' },
  'Short title': { title: 'Try again', disableClose: true },
  'Bar only': { hideHeader: true, headerOnly: true },
  'No header': { hideHeader: true },
};

export default function Frames() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const content = <FontText>Closes by its X and by the back key.</FontText>;
  return (
    <WithStore>
      <Shelf>
        <Row title="JSModal">
          <Choice label="Bare" onPress={() => setOpen('Bare')} />
          <Choice label="With backing" onPress={() => setOpen('With backing')} />
          <Choice label="Coming soon" onPress={() => setOpen('Coming soon')} />
        </Row>
        <Row title="TermsModal">
          {Object.keys(terms).map((name) => (
            <Choice key={name} label={name} onPress={() => setOpen(name)} />
          ))}
        </Row>
      </Shelf>
      <JSModal isVisible={open === 'Bare'} onBackButtonPress={close} disableBackDismiss>
        {content}
      </JSModal>
      <JSModal isVisible={open === 'With backing'} onBackButtonPress={close} disableBackDismiss>
        <View style={{ position: 'absolute', top: 40, bottom: 40, left: 60, right: 60 }}>
          <ModalBacking />
        </View>
        {content}
      </JSModal>
      <JSModal isVisible={open === 'Coming soon'} onBackButtonPress={close}>
        <ComingSoon />
      </JSModal>
      {Object.entries(terms).map(([name, props]) => (
        <TermsModal key={name} {...props} isVisible={open === name} closeModal={close} zIndex={101}>
          <FontText>What the caller has to say begins here, and takes the rest of the panel.</FontText>
        </TermsModal>
      ))}
    </WithStore>
  );
}
