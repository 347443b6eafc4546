import type { TooltipDetails } from '#/components/tooltip/types';
import { CdnImagePaths } from '#/services/assets/cdnImagePaths';
import { SoundManager } from '#/services/audio/soundManager';
import { NavigationService } from '#/services/navigation/navigationService';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { getText } from '#/services/texts/getText';
import { QueryParams } from '#/shared/queryParams';
import { Routes } from '#/shared/routes';
import { shouldShowTooltip } from '#/state/featureRecords';
import { type GameItem, setGameId } from '#/state/games';
import { store } from '#/state/store';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';

const launch = ({ GAME_ID }: GameItem) => {
  SoundManager.onClick();
  queryParamProxy.navigate(NavigationService, Routes.Game, {
    [QueryParams.PARAM_GAME_ID]: GAME_ID,
    // In a sneak peek, the next game would otherwise inherit its countdown.
    [QueryParams.PARAM_SNEAK_PEEK_END_DATE]: undefined,
  });
  store.dispatch(setGameId(GAME_ID));
  store.dispatch(shouldShowTooltip(false));
};

/** Long names get a smaller font and a wider box. */
const sizesFor = ({ length }: string) => {
  const [fontSize, width] = length < 20 ? [14, 240] : length < 25 ? [11, 270] : [10, 280];
  return { fontSize: rf(fontSize), width: rf(width) };
};

/** The tooltip about the game that the new level has unlocked. A press starts the game. */
export const newGameTooltip = (game: GameItem): TooltipDetails => {
  const name = game.GAME_NAME || '-';
  const { fontSize, width } = sizesFor(name);
  return {
    animationState: 'in',
    clickAbleTooltip: true,
    disableChildren: true,
    title: getText('NEW_GAME'),
    subTitle: name.toUpperCase(),
    source: { uri: `${CdnImagePaths.SLOT_ICON_MOBILE}${game.GAME_ID}.png` },
    gameImageStyle: { width: '90%', height: '90%' },
    containerStyle: { width, height: rf(65) },
    titleStyle: { fontSize: rf(10), fontWeight: '400' },
    subTitleStyle: { fontSize, fontWeight: '700' },
    actionHandler: () => launch(game),
  };
};
