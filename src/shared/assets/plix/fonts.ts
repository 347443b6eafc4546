export { fonts } from '#/shared/assets/dmu/fonts';
