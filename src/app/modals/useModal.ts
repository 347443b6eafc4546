import { useEffect, useState } from 'react';
import { errorNotice } from '#/components/notices/errorNotice';
import { useNotification } from '#/components/notices/useNotification';
import { openExternalUrl } from '#/platform/links';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { queryParamProxy, type Params } from '#/services/navigation/queryParamProxy';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { getModalComponent, modalNames } from './modalRegistry';

const { PARAM_MODAL, PARAM_EXTERNAL_URL, PARAM_CHEAT_MENU_ACTIVE } = QueryParams;

type Shown = {
  name?: string;
  component?: ModalComponent;
  isShown: boolean;
  /** Counts the openings, so that each one remounts the popup, even while the previous one is sliding out. */
  opening: number;
};

export const closeModal = () => queryParamProxy.setQueryParams({ [PARAM_MODAL]: undefined });

/** The popup named by the query parameters. It is kept after closing, so that it can slide out. */
export const useModal = () => {
  const [modal, setShown] = useState<Shown>({ isShown: false, opening: 0 });
  const { addNotification } = useNotification();

  useEffect(() => {
    let latest: string | undefined;
    let openings = 0;
    const show = async (name: string, opening: number) => {
      try {
        const component = await getModalComponent(name);
        if (opening === openings) setShown({ name, component, isShown: true, opening });
      } catch (error) {
        MetricsFacade.sendEvent(EVENT_TYPES.FRONTEND_ERROR, { error: (error as Error).message });
        if (opening !== openings) return;
        closeModal();
        if (modalNames.includes(name)) addNotification(errorNotice());
      }
    };
    const follow = (params: Params) => {
      if (PARAM_MODAL in params) {
        const name = params[PARAM_MODAL] as string | undefined;
        if (name !== latest) openings += 1;
        latest = name;
        if (name) void show(name, openings);
        else setShown((shown) => ({ ...shown, isShown: false }));
      }
      const address = params[PARAM_EXTERNAL_URL] as string | undefined;
      if (address) {
        openExternalUrl(address);
        queryParamProxy.setQueryParams({ [PARAM_EXTERNAL_URL]: undefined });
      }
    };
    queryParamProxy.on('ROUTE_PARAM_CHANGE', follow);
    const asked = queryParamProxy.findParam<string>(PARAM_MODAL);
    // The lobby is mounted only while online, so a ConnectionLost popup is stale, unless the cheat menu opened it.
    const isOver = asked === Routes.ConnectionLost && !queryParamProxy.findParam(PARAM_CHEAT_MENU_ACTIVE);
    if (asked) queryParamProxy.setQueryParams({ [PARAM_MODAL]: isOver ? undefined : asked });
    return () => queryParamProxy.off('ROUTE_PARAM_CHANGE', follow);
  }, [addNotification]);

  return modal;
};
