/*
 * Renders the iframe version of the web view in a DOM and checks both directions: a window message
 * reaches `onMessage` only if the iframe itself sent it, and a script injected through the ref
 * changes the page's document.
 */
import { createRef } from 'react';
import { render, screen } from '@testing-library/react';
import { WebView } from '.';
import type { WebViewHandle } from './types';

test('only the page itself is heard, not other windows', () => {
  const onMessage = jest.fn();
  render(<WebView source={{ html: 'A game' }} onMessage={onMessage} />);
  const page = screen.getByTitle<HTMLIFrameElement>('Page').contentWindow;
  // Null is among the senders because a frame without a window must not pass for one.
  for (const source of [window, null, page]) {
    const data = source === page ? 'from the page' : 'from elsewhere';
    window.dispatchEvent(new MessageEvent('message', { source, data }));
  }
  expect(onMessage.mock.calls).toEqual([['from the page']]);
});

test('a script runs in the page, and while that is being replaced nowhere', () => {
  const view = createRef<WebViewHandle>();
  render(<WebView ref={view} source={{ html: 'A game' }} />);
  const page = screen.getByTitle<HTMLIFrameElement>('Page').contentDocument!;
  const { documentElement } = page;
  const run = (script: string) => view.current!.inject(`document.title += '${script}'`);
  run('1');
  // A browser's document is empty until the first part of the next page has come.
  documentElement.remove();
  // Without a root element `inject` returns early, so '2' is dropped, not queued.
  run('2');
  page.append(documentElement);
  run('3');
  expect(page.title).toBe('13');
});
