import { useMemo, useState } from 'react';
import { handleFilterData, type Filterable, type FilterType } from '#/shared/FilterHelpers';

/**
 * The items of a list that pass the filter of `kind`. While the list is absent, the last result stays.
 * The list must keep its identity between renders, as one from the store or a query does.
 */
export const useFilterData = <Item extends Filterable>(
  list: readonly Item[] | null | undefined,
  value: unknown,
  kind: FilterType,
) => {
  const filtered = useMemo(() => list?.filter((item) => handleFilterData[kind](item, value)), [list, value, kind]);
  const [last, setLast] = useState(filtered ?? []);
  if (filtered && (filtered.length !== last.length || filtered.some((item, at) => item !== last[at])))
    setLast(filtered);

  return { filteredValue: filtered ?? last };
};
