import { useEffect, useState } from 'react';
import { openExternalUrl } from '../../platform/links';
import { EVENT_TYPES } from '../../services/analytics/eventTypes';
import { MetricsFacade } from '../../services/analytics/metricsFacade';
import type { ModalComponent } from '../../services/navigation/modalComponent';
import { queryParamProxy, type Params } from '../../services/navigation/queryParamProxy';
import { QueryParams } from '../../shared/queryParams';
import { Routes } from '../../shared/routes';
import { getModalComponent } from './modalRegistry';

const { PARAM_MODAL, PARAM_EXTERNAL_URL, PARAM_CHEAT_MENU_ACTIVE } = QueryParams;

export const closeModal = () => queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined });

/** The popup that the parameters name. It stays after it has closed, so that it can slide out. */
export const useModal = () => {
  const [modal, setShown] = useState<{ component?: ModalComponent; isShown: boolean }>({ isShown: false });

  useEffect(() => {
    let latest: string | undefined;
    const show = async (name: string) => {
      try {
        const component = await getModalComponent(name);
        if (latest === name) setShown({ component, isShown: true });
      } catch (error) {
        MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: (error as Error).message });
        if (latest === name) closeModal();
      }
    };
    const follow = (params: Params) => {
      if (PARAM_MODAL in params) {
        latest = params[PARAM_MODAL] as string | undefined;
        if (latest) void show(latest);
        else setShown(({ component }) => ({ component, isShown: false }));
      }
      const address = params[PARAM_EXTERNAL_URL] as string | undefined;
      if (address) {
        openExternalUrl(address);
        queryParamProxy.setQueryParams({ [PARAM_EXTERNAL_URL]: undefined });
      }
    };
    queryParamProxy.on('ROUTE_PARAM_CHANGE', follow);
    const asked = queryParamProxy.findParam<string>(PARAM_MODAL);
    // The lobby stands only while there is a connection; developers may still look at the popup.
    const isOver = asked === Routes.ConnectionLost && !queryParamProxy.findParam(PARAM_CHEAT_MENU_ACTIVE);
    if (asked) queryParamProxy.setQueryParams({ [PARAM_MODAL]: isOver ? undefined : asked });
    return () => queryParamProxy.off('ROUTE_PARAM_CHANGE', follow);
  }, []);

  return modal;
};
