const WIDTH = 844;
/** On a wide screen the stage may lose a hair of its sky and its ground: the game's name begins right below the top. */
const WIDE = { height: 390, least: 384 };
/** On a tablet the stage is as high as the screen, within these bounds, and the machine grows. */
const TALL = { from: 470, most: 640, besideMachine: 196, machine: 268, largest: 1.5 };

/** Fits the stage to the screen, now and whenever that changes. */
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
    /** Room at both sides of the stage, in its own units. */
    style.setProperty('--side', `${Math.max(0, (width / scale - WIDTH) / 2)}px`);
    onChange();
  };
  fit();
  window.addEventListener('resize', fit);
};
