import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { makeStore } from '../../../app/store/store';
import { TooltipTypes } from '../../../components/tooltip/types';
import { shouldShowTooltip } from '../../../state/featureRecords';
import { useTooltipType } from './useTooltipType';

test.each([
  ['hides the tooltip that it opened', TooltipTypes.COINS, false],
  ["leaves another feature's", null, true],
])('a bar that goes away %s', (_what, type, isLeft) => {
  const store = makeStore();
  const { result, unmount } = renderHook(useTooltipType, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.changeTooltipType(type));
  store.dispatch(shouldShowTooltip(true));
  unmount();
  expect(store.getState().tooltip.shouldShowTooltip).toBe(isLeft);
});
