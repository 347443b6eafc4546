/** Screens held sideways, as the app is played; `rim` and `corner` are those of the glass round them. */
const DEVICES = {
  'android-phone': { label: 'Android phone', width: 892, height: 412, rim: 20, corner: 16 },
  'android-tablet': { label: 'Android tablet', width: 1280, height: 800, rim: 34, corner: 8 },
  'ios-phone': { label: 'iOS phone', width: 844, height: 390, rim: 18, corner: 20 },
  'ios-tablet': { label: 'iOS tablet', width: 1180, height: 820, rim: 36, corner: 10 },
};

const find = (selector) => document.querySelector(selector);
const frame = find('iframe');
const device = find('.device');
const asked = new URLSearchParams(location.search).get('device');
const chosen = asked in DEVICES ? asked : 'android-phone';
const { width, height, rim, corner } = DEVICES[chosen];
const address = `/?device=${chosen}`;

// A real phone needs no picture of one.
if (Math.min(screen.width, screen.height) < 500) location.replace('/');

const fit = () => {
  const { clientWidth, clientHeight } = find('main');
  const scale = Math.min((clientWidth - 48) / (width + 2 * rim), (clientHeight - 56) / (height + 2 * rim), 1.5);
  device.style.scale = scale;
};
device.style.setProperty('--rim', `${rim}px`);
device.style.setProperty('--corner', `${corner}px`);
frame.width = width;
frame.height = height;
frame.src = address;
addEventListener('resize', fit);
fit();

find('.choice').append(
  ...Object.entries(DEVICES).map(([key, { label }]) => {
    const button = document.createElement('button');
    button.textContent = label;
    button.ariaPressed = String(key === chosen);
    button.addEventListener('click', () => location.replace(`?device=${key}`));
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
