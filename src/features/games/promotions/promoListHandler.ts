import { type Promotion, setLobbyNews } from '../../../state/featureRecords';
import { store } from '../../../state/store';

type Slides = Partial<Record<'first_slide' | 'second_slide' | 'third_slide', Promotion[]>>;

/** Shows the slides that have banners beside the games. Without any the present ones stay. */
export const promoListHandler = ({ first_slide, second_slide, third_slide }: Slides) => {
  const slides = [first_slide, second_slide, third_slide].filter((banners) => banners?.length) as Promotion[][];
  if (slides.length > 0) store.dispatch(setLobbyNews(slides));
};
