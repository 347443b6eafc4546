import { propertyTextsOf } from '../common/propertyTextsOf';

export default propertyTextsOf({
  venue: 'CORVAST Velmoor',
  company: 'CORVAST Velmoor Casino',
  card: 'CORVAST Velmoor Card',
});
