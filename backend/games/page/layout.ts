const WIDTH = 844;
/**
 * On a wide screen a little of the stage's top and bottom may be cropped; the game's title starts just below the top.
 */
const WIDE = { height: 390, least: 384 };
/**
 * On a tablet the stage is as high as the screen, within these bounds, and the machine grows until its last reel
 * reaches the SPIN button.
 */
const TALL = { from: 470, most: 640, besideMachine: 196, machine: 268, largest: 1.27 };

/**
 * The circle that the app's tutorial highlights: its corner and size, as fractions of the device's screen. The game has
 * the screen's width, and its height minus the app's top bar.
 */
const LIT = { phone: { x: 0.7, y: 0.37, size: 0.18, bar: 0.13 }, tablet: { x: 0.85, y: 0.39, size: 0.15, bar: 0.085 } };

/** Phones give the game a lower area than this, and tablets a higher one. */
const LOWEST_TABLET = 500;

/** The circle's radius, and its centre measured from the centre of the page. */
const litCircle = (width: number, height: number, { x, y, size, bar }: typeof LIT.phone) => ({
  x: (x + size / 2 - 0.5) * width,
  y: ((y - bar) * height) / (1 - bar) + (size / 2) * width - height / 2,
  radius: (size / 2) * width,
});

/**
 * The SPIN button's usual radius, and how far right its centre may be. The number tabs on the right side of the machine
 * end `tabs` from its centre. Where the button would cover them, all but the button moves left, by `most` at most;
 * a narrow phone also has a smaller button.
 */
const SPIN = { radius: 54, margin: 3, furthest: 782, tabs: 267, most: 42 };

/** Places the SPIN button inside the circle, as far from the reels as that allows. */
const placeSpin = (lit: { x: number; radius: number }, machine: number) => {
  const tabsEnd = WIDTH / 2 + SPIN.tabs * machine;
  const litEnd = Math.min(WIDTH / 2 + lit.x + lit.radius - SPIN.margin, SPIN.furthest + SPIN.radius);
  const radius = Math.min(SPIN.radius, (litEnd - tabsEnd + SPIN.most) / 2);
  return { x: litEnd - radius, radius, aside: Math.max(0, tabsEnd - litEnd + 2 * radius) };
};

/** Fits the stage to the screen, now and on every resize. */
export const keepLayout = (onChange: () => void) => {
  const fit = () => {
    const { innerWidth: width, innerHeight: height } = window;
    const heightAtFullWidth = (height / width) * WIDTH;
    const isTall = heightAtFullWidth >= TALL.from;
    const stageHeight = isTall ? Math.min(TALL.most, heightAtFullWidth) : WIDE.height;
    const scale = isTall ? width / WIDTH : Math.min(width / WIDTH, height / WIDE.least);
    const machine = isTall ? Math.min(TALL.largest, (stageHeight - TALL.besideMachine) / TALL.machine) : 1;
    const { style, classList } = document.body;
    classList.toggle('is-tall', isTall);
    style.setProperty('--height', `${stageHeight}px`);
    style.setProperty('--scale', String(scale));
    style.setProperty('--machine', String(machine));
    const spareHeight = stageHeight - TALL.besideMachine - machine * TALL.machine;
    style.setProperty('--lowered', `${isTall ? spareHeight / 2 : 0}px`);
    // The app goes by the device, not by the screen's shape: low tablets have the tablets' circle, too.
    const lit = litCircle(width, height, height > LOWEST_TABLET ? LIT.tablet : LIT.phone);
    const spin = placeSpin({ x: lit.x / scale, radius: lit.radius / scale }, machine);
    style.setProperty('--spin-x', `${spin.x}px`);
    style.setProperty('--spin-y', `${stageHeight / 2 + lit.y / scale}px`);
    style.setProperty('--spin-size', String(spin.radius / SPIN.radius));
    style.setProperty('--aside', `${-spin.aside}px`);
    /** The free space on either side of the stage, in stage units. */
    style.setProperty('--side', `${Math.max(0, (width / scale - WIDTH) / 2)}px`);
    onChange();
  };
  fit();
  window.addEventListener('resize', fit);
};
