import { render, screen } from '@testing-library/react';
import { WebView } from '.';

test('only the page itself is heard, not other windows', () => {
  const onMessage = jest.fn();
  render(<WebView source={{ html: 'A game' }} onMessage={onMessage} />);
  const page = screen.getByTitle<HTMLIFrameElement>('Page').contentWindow;
  for (const source of [window, null, page]) {
    const data = source === page ? 'from the page' : 'from elsewhere';
    window.dispatchEvent(new MessageEvent('message', { source, data }));
  }
  expect(onMessage.mock.calls).toEqual([['from the page']]);
});
