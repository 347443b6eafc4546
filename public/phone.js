/** Screen sizes in landscape, as the app is played. `rim` is the bezel's width, `corner` the screen's radius. */
const DEVICES = {
  'android-phone': { label: 'Android phone', width: 892, height: 412, rim: 20, corner: 16 },
  'android-tablet': { label: 'Android tablet', width: 1280, height: 800, rim: 34, corner: 8 },
  'ios-phone': { label: 'iOS phone', width: 844, height: 390, rim: 18, corner: 20 },
  'ios-tablet': { label: 'iOS tablet', width: 1180, height: 820, rim: 36, corner: 10 },
};

const find = (selector) => document.querySelector(selector);
const frame = find('iframe');
const device = find('.device');

const remembered = () => {
  try {
    return sessionStorage.getItem('framedDevice');
  } catch {
    return null;
  }
};
const wishes = [new URLSearchParams(location.search).get('device'), remembered(), window.pageSettings?.device];
const chosen = wishes.find((name) => Object.hasOwn(DEVICES, name)) ?? 'android-phone';
const { width, height, rim, corner } = DEVICES[chosen];
const address = `/?device=${chosen}`;

/** The app's page redirects large windows here, with its URL after the #. Only the path and query are used. */
const firstAddress = () => {
  const [path, ...query] = location.hash.slice(1).split('?');
  const inner = Object.assign(new URL(location.origin), { pathname: path, search: query.join('?') });
  inner.searchParams.set('device', chosen);
  return inner.href;
};

// A real phone needs no device frame.
if (Math.min(screen.width, screen.height) < 500) location.replace(firstAddress());

const fit = () => {
  const { clientWidth, clientHeight } = find('main');
  const scale = Math.min((clientWidth - 48) / (width + 2 * rim), (clientHeight - 56) / (height + 2 * rim), 1.5);
  // Drawn at a whole size, then scaled as a finished picture (see phone.css): parts that end between two pixels would
  // leave hairlines.
  const drawn = scale > 1 && passesZoomOn ? 2 : 1;
  Object.assign(device.style, { zoom: drawn, scale: scale / drawn });
};
device.style.setProperty('--rim', `${rim}px`);
device.style.setProperty('--corner', `${corner}px`);
frame.width = width;
frame.height = height;
// Safari doesn't pass the zoom on to the page in a frame, whose screen would grow instead. Asked while the frame has its
// own blank page: another site's, which may be there later, gives no answer.
device.style.zoom = 2;
const passesZoomOn = frame.contentWindow.innerWidth <= width;
frame.src = firstAddress();
frame.addEventListener('load', () => frame.focus());
// Removes a link or sign-on code from the URL, so that a reload opens the app as usual.
if (location.hash || location.search) history.replaceState(null, '', location.hash ? '/' : location.pathname);
addEventListener('resize', fit);
fit();

find('.choice').append(
  ...Object.entries(DEVICES).map(([key, { label }]) => {
    const button = document.createElement('button');
    button.textContent = label;
    button.ariaPressed = String(key === chosen);
    button.addEventListener('click', () =>
      location.replace(`/phone.html?device=${key}${location.pathname === '/' ? '#/' : ''}`),
    );
    return button;
  }),
);
find('#bare').href = address;
find('#restart').addEventListener('click', () => frame.contentWindow.location.replace(address));
find('#back').hidden = chosen.startsWith('ios');
find('#back').addEventListener('click', () => {
  frame.focus();
  const { document: page, KeyboardEvent: Key } = frame.contentWindow;
  for (const type of ['keydown', 'keyup']) page.body.dispatchEvent(new Key(type, { key: 'Escape', bubbles: true }));
});
