import type { Router } from '../router';
import { formPage } from '../formPage';

const text = 'Thank you! On a phone this link opens the page of the app in its store, where you can rate it.';

/** Stand-ins for the app store pages that the rating prompt links to. */
export const storePages = ({ page }: Router) => {
  page('/store/android', () => formPage({ title: 'Rate the Android app', text }));
  page('/store/ios', () => formPage({ title: 'Rate the iOS app', text }));
};
