// Backgrounds of the command popups. The app puts its buttons on the lower part.
import { badge } from '../../controls/badge';
import { roundButton } from '../../controls/roundButton';
import type { Pictures } from '../../core/picture';
import { at } from '../../core/shapes';
import { calendar } from '../../objects/calendar';
import { chest } from '../../objects/chest/chest';
import { coin } from '../../objects/coin';
import { envelope } from '../../objects/envelope';
import { gift } from '../../objects/gift';
import { padlock } from '../../objects/padlock';
import { star } from '../../objects/star';
import { lines, poster, type PosterOptions } from '../../pictures/poster';
import { bell } from '../objects/bell';
import { phone } from '../objects/phone';
import { packageOf } from './packageOf';

/**
 * The size is fixed here and left out of the options' type, so no popup can differ from the 600 by
 * 351 that the positions below are measured in. Each call yields a single background.
 */
const modal = (category: string, id: string, options: Omit<PosterOptions, 'width' | 'height'>): Pictures =>
  packageOf(category, id, { 'modal-background.png': poster({ ...options, width: 600, height: 351, scale: 3 }) });

/**
 * The title's size is set by hand to suit its length: 42 for the two longest, 46 for the shortest.
 * A new wording may need another size.
 */
export const commandModals: Pictures = {
  ...modal('ALLOW_NOTIFICATIONS_MODAL', 'allow-notifications', {
    title: 'NEVER MISS A GIFT',
    size: 42,
    // The subject stands at x 300, the middle, with a companion 132 to either side. The badge
    // follows the phone so that it lies over its upper corner.
    scene: () =>
      at(300, 148, phone(), { scale: 0.62 }) +
      at(334, 104, badge('3', { height: 26 })) +
      at(168, 152, bell(), { scale: 0.5, turn: -10 }) +
      at(432, 152, gift(), { scale: 0.5, turn: 8 }) +
      at(300, 238, lines(['May we tell you when your bonus is ready', 'and when new games open?'], 16)),
  }),
  ...modal('ALLOW_MARKETING_EMAILS_MODAL', 'allow-marketing-emails', {
    title: 'OFFERS BY E-MAIL',
    size: 44,
    scene: () =>
      at(300, 150, envelope(), { scale: 0.72 }) +
      at(164, 158, coin({ size: 62, tilt: 20 })) +
      at(436, 158, star(), { scale: 0.42 }) +
      at(300, 238, lines(['Free coins, invitations and offers', 'that only our readers get.'], 16)),
  }),
  ...modal('SAVE_YOUR_PROGRESS_MODAL', 'save-your-progress', {
    title: 'SAVE YOUR PROGRESS',
    size: 42,
    // The padlock has to come after the chest, as it hangs over its right side. The text has one
    // line and sits higher than in the other popups.
    scene: () =>
      at(300, 170, chest({ lid: 0 }), { scale: 0.46 }) +
      at(366, 144, padlock(), { scale: 0.3 }) +
      at(150, 146, star(), { scale: 0.4, turn: -8 }) +
      at(450, 146, coin({ size: 64, tilt: 20 })) +
      at(300, 218, lines(['Sign in to keep your coins and your level.'], 15)),
  }),
  ...modal('DEFAULT', 'default-modal', {
    title: 'GOOD NEWS!',
    size: 46,
    // Each string given to the lines is a row of its own, so longer text must be split by hand.
    scene: () =>
      at(300, 152, gift(), { scale: 0.74 }) +
      at(168, 158, calendar(), { scale: 0.46, turn: -7 }) +
      at(432, 158, roundButton({ size: 76, sign: 'heart', tone: 'pink' })) +
      at(300, 250, lines(['There is something new for you.'], 17)),
  }),
};
