import type { Doors } from '../doors';
import { formPage } from '../formPage';

const text = 'Thank you! On a phone this link opens the page of the app in its store, where you can rate it.';

/** Where the rating question leads while the app is in no store. */
export const storePages = ({ page }: Doors) => {
  page('/store/android', () => formPage({ title: 'Rate the Android app', text }));
  page('/store/ios', () => formPage({ title: 'Rate the iOS app', text }));
};
