/*
 * Shows two carousels with dots, one without extra rules and one that loops and can be swiped. A
 * pressed dot only asks the carousel to move, through the ref; the active dot changes when the
 * carousel reports a slide through onSettle.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Carousel, type CarouselHandle } from '#/components/carousel/Carousel';
import { CarouselDots } from '#/components/carousel/CarouselDots';
import { Row, Shelf } from '../Shelf';

/**
 * Both examples share these elements. The colour is also the key, so no two slides may have the
 * same one.
 */
const slides = ['#c33', '#3a5', '#36c'].map((backgroundColor) => (
  <View key={backgroundColor} style={{ flex: 1, backgroundColor }} />
));

const drawDot = (isActive: boolean) => (
  <View style={{ width: 12, height: 12, margin: 6, borderRadius: 6, backgroundColor: isActive ? '#fff' : '#fff5' }} />
);

/**
 * The rules are spread last, so they win over the carousel's other props.
 */
const Example = (rules: { loops?: boolean; canSwipe?: boolean }) => {
  const carousel = useRef<CarouselHandle>(null);
  const [active, setActive] = useState(0);
  return (
    <View>
      <Carousel
        ref={carousel}
        slides={slides}
        slideWidth={220}
        autoPlayMs={2000}
        onSettle={setActive}
        style={{ height: 100 }}
        {...rules}
      />
      <CarouselDots
        total={slides.length}
        activeIndex={active}
        onPress={(index) => carousel.current?.snapToItem(index)}
        drawDot={drawDot}
      />
    </View>
  );
};

export default function Carousels() {
  return (
    <Shelf>
      <Row title="Stops on its last slide; loops and can be swiped">
        <Example />
        <Example loops canSwipe />
      </Row>
    </Shelf>
  );
}
