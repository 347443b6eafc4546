export { fonts } from '../dmu/fonts';
