import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';

/** Route name of the open popup. Check it before a late reply changes the screen. */
export const currentPopup = () => queryParamProxy.findParam<string | undefined>(QueryParams.PARAM_MODAL);
