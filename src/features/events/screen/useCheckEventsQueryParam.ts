import { useEffect } from 'react';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { useQueryParam } from '#/services/navigation/useQueryParam';
import type { EventItem } from '#/shared/eventRecords';
import { QueryParams } from '#/shared/queryParams';

const { PARAM_EVENT_CARD_ID } = QueryParams;

/** The index of the event that `ecid` names. The parameter is cleared on unmount. */
export const useCheckEventsQueryParam = (events: EventItem[]) => {
  const selectedCardId = useQueryParam(PARAM_EVENT_CARD_ID);
  useEffect(() => () => queryParamProxy.setQueryParams({ [PARAM_EVENT_CARD_ID]: undefined }), []);
  return { selectedCardIndex: events.findIndex(({ eventId }) => String(eventId) === String(selectedCardId)) };
};
