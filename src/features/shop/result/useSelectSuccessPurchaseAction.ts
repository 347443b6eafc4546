/*
 * Gives a popup its success action, bound to the popup that was open when the component mounted.
 */
import { useState } from 'react';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { selectSuccessAction } from './successAction';

/** `selectSuccessAction` for a popup that shows the success view itself. */
export const useSelectSuccessPurchaseAction = () => {
  // The initialiser runs once, so a popup that opens later does not replace the one to close.
  const [ownPopup] = useState(() => queryParamProxy.findParam<string | undefined>(QueryParams.PARAM_MODAL));
  return (type: string | undefined, extra?: () => unknown) => selectSuccessAction(type, extra, ownPopup);
};
