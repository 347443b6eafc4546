import { device } from '#/platform/device';
import { tabletPhone } from '#/theme/deviceChoice';
import { wp } from '#/theme/responsiveSize';

export const { width: screenWidth, height: screenHeight } = device.screen();

/** Where the shadows start. The top bar above is never dimmed. */
export const blackLayersMarginTop = screenHeight * tabletPhone(0.082, 0.128);

const [W, H] = [screenWidth, screenHeight];

/** The cards scale with the screen, so every 4:3 tablet has them where the largest one has. */
const isFourByThree = W / H < 1.4;

/** Screen sizes with their own positions (T: tablets, P: phones). The last one that matches wins. */
const BREAKPOINTS = tabletPhone(
  { T1: H > 600 && W > 1300, T2: H > 800, T3: H > 800 && W > 1100, T4: (H > 800 && W > 1300) || isFourByThree },
  { P1: H > 300 && W < 801, P2: H > 350 && W < 801, P3: H > 300 && W < 781, P4: H > 400, P5: H > 400 && W > 900 },
);

type Overrides = Partial<Record<`T${1 | 2 | 3 | 4}` | `P${1 | 2 | 3 | 4 | 5}`, number>>;

/** A length in points for this screen. All arguments are percentages of the screen's width. */
export const forScreen = (tablet: number, phone: number, overrides: Overrides = {}) =>
  wp(
    Object.entries(BREAKPOINTS).reduce(
      (value, [name, holds]) => (holds ? (overrides[name as keyof Overrides] ?? value) : value),
      tabletPhone(tablet, phone),
    ),
  );
