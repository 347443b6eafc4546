import { queryParamProxy } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';

/** Route name of the popup that is open just now. A late reply asks before it touches the screen. */
export const openPopup = () => queryParamProxy.findParam<string | undefined>(QueryParams.PARAM_MODAL);
