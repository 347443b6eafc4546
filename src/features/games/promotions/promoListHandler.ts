import { type Promotion, setLobbyNews } from '#/state/featureRecords';
import { store } from '#/state/store';

type Slides = Partial<Record<'first_slide' | 'second_slide' | 'third_slide', Promotion[]>>;

/** Stores the non-empty slides for the lobby's banner panel. If all are empty, the current ones stay. */
export const promoListHandler = ({ first_slide, second_slide, third_slide }: Slides) => {
  const slides = [first_slide, second_slide, third_slide].filter((banners) => banners?.length) as Promotion[][];
  if (slides.length > 0) store.dispatch(setLobbyNews(slides));
};

type StartData = Record<'PROMOTIONS' | 'PROMOTIONS_SECOND' | 'PROMOTIONS_THIRD', Promotion[]>;

export const showStartPromotions = ({ PROMOTIONS, PROMOTIONS_SECOND, PROMOTIONS_THIRD }: StartData) =>
  promoListHandler({ first_slide: PROMOTIONS, second_slide: PROMOTIONS_SECOND, third_slide: PROMOTIONS_THIRD });
