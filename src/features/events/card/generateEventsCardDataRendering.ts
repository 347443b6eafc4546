/*
 * Works out which picture fills each role on an event's card. Layers of asset keys are merged
 * first, from the general to the special, and only the result is looked up in the loaded assets.
 * The components that draw the card then need no rules of their own about colours or greyed-out
 * variants.
 */
import type { AssetKey } from '#/shared/assetsKeys';
import type { EventItem } from '#/shared/eventRecords';
import { EVENTS_CARD_TYPE as TYPE, EVENTS_GAMEPLAY_STATUS } from '#/shared/EventsConstants';
import type { AssetsMap } from '#/state/assetsPackage';

type Role =
  | `${'Background' | 'Glow' | 'Bottom' | 'Shadow'}Card`
  | `${'Background' | 'EntriesCounter' | 'EntriesBar' | 'EntriesBarFill' | 'EntriesBarEnd'}Detail`
  | `Ribbon${'' | 'Title' | 'Crown' | 'Trombone'}`
  | 'Title'
  | 'TopBanner'
  | 'PodiumBottom'
  | 'PodiumLightBottom';
/** One layer of a card's look. A role set to undefined removes the picture of earlier layers. */
type Layer = Partial<Record<Role, AssetKey>>;
/**
 * Any role can be absent or undefined, so users must cope with a missing picture.
 */
export type RenderElements = Partial<Record<Role, { uri: string }>> & { StrokeColor?: string };

const inColour = (colour: 'BLUE' | 'PURPLE' | 'PINK' | 'ORANGE', background: AssetKey): Layer => ({
  BackgroundCard: background,
  GlowCard: 'EVENTS_CARD_FRAME_GLOW',
  BottomCard: `EVENTS_CARD_BOTTOM_${colour}`,
  BackgroundDetail: `EVENTS_DETAIL_CARD_${colour}`,
  EntriesCounterDetail: `EVENTS_DETAIL_COUNTER_${colour}`,
  EntriesBarDetail: `EVENTS_DETAIL_BAR_${colour}`,
  Ribbon: 'EVENTS_DEFAULT_RIBBON',
  PodiumBottom: 'EVENTS_PODIUM_ACTIVE',
});

/**
 * A bar that can show progress needs these three pictures together. `inColour` sets only the base,
 * which gives a plain bar.
 */
const fillableBar = (colour: 'ORANGE' | 'GREY'): Layer => ({
  EntriesBarDetail: `EVENTS_DETAIL_FILLABLE_BAR_BASE_${colour}`,
  EntriesBarFillDetail: `EVENTS_DETAIL_FILLABLE_BAR_FILL_${colour}`,
  EntriesBarEndDetail: `EVENTS_DETAIL_FILLABLE_BAR_CAP_${colour}`,
});

/**
 * Clears the corner ribbon explicitly, because a key that was merely left out would let the one
 * from `inColour` through.
 */
const mainRibbon = (shade: '' | '_SHADOW'): Layer => ({
  Ribbon: undefined,
  RibbonTitle: `EVENTS_MAIN_RIBBON_TITLE${shade}`,
  RibbonCrown: `EVENTS_MAIN_RIBBON_CROWN${shade}`,
  RibbonTrombone: `EVENTS_MAIN_RIBBON_TROMBONE${shade}`,
});

const BASE_LOOKS: Partial<Record<string, Layer>> = {
  [TYPE.SINGLE_GAME]: inColour('PURPLE', 'EVENTS_CARD_PURPLE'),
  [TYPE.MULTIPLE_GAMES]: { ...inColour('BLUE', 'EVENTS_CARD_MULTIlPLE_GAMES'), Title: 'EVENTS_MULTIPLE_GAMES_TITLE' },
  [TYPE.MULTIPLE_ACTIVITIES]: {
    ...inColour('PURPLE', 'EVENTS_CARD_MULTIlPLE_ACTIVITIES'),
    Title: 'EVENTS_MULTIPLE_ACTIVITIES_TITLE',
  },
  [TYPE.TOP_BANNER]: {
    ...inColour('ORANGE', 'EVENTS_CARD_ORANGE'),
    ...fillableBar('ORANGE'),
    GlowCard: 'EVENTS_CARD_FRAME_GLOW_LIVE_OPS',
    TopBanner: 'EVENTS_CARD_IMAGE_LIVE_OPS',
  },
  [TYPE.ALL_GAMES]: { ...inColour('PINK', 'EVENTS_CARD_ALL_GAMES'), Title: 'EVENTS_ALL_GAMES_TITLE' },
};

/** The countdown's outline matches the strip behind it. */
const MAIN_STROKE = '#213787';
/**
 * Used for ordinary events only; a main event takes `MAIN_STROKE` whatever its type.
 */
const STROKES: Partial<Record<string, string>> = {
  [TYPE.SINGLE_GAME]: '#220d55',
  [TYPE.MULTIPLE_GAMES]: MAIN_STROKE,
  [TYPE.MULTIPLE_ACTIVITIES]: '#220d55',
  [TYPE.TOP_BANNER]: '#a44038',
  [TYPE.ALL_GAMES]: '#732c5d',
};

/**
 * Turns a single game from purple to blue, in keeping with the main stroke. For other types the
 * condition spreads `false`, which adds nothing.
 */
const mainLook = ({ cardType }: EventItem): Layer => ({
  ...(cardType === TYPE.SINGLE_GAME && inColour('BLUE', 'EVENTS_CARD_BLUE')),
  ...mainRibbon(''),
  PodiumBottom: 'EVENTS_PODIUM_ACTIVE',
  PodiumLightBottom: 'EVENTS_PODIUM_LIGHT',
});

/**
 * Runs after the main look, so it must choose the ribbon again: the shadowed main set or the
 * shadowed corner. The podium's light is removed, as only the main look sets it.
 */
const endedLook = ({ isMainEvent, totalEntriesAvailable }: EventItem): Layer => ({
  ShadowCard: 'EVENTS_CARD_FRAME_SHADOW',
  BackgroundDetail: 'EVENTS_DETAIL_CARD_GREY',
  EntriesCounterDetail: 'EVENTS_DETAIL_COUNTER_GREY',
  ...(totalEntriesAvailable ? fillableBar('GREY') : { EntriesBarDetail: 'EVENTS_DETAIL_BAR_GREY' }),
  ...(isMainEvent ? mainRibbon('_SHADOW') : { Ribbon: 'EVENTS_DEFAULT_RIBBON_SHADOW' }),
  PodiumBottom: 'EVENTS_PODIUM_DISABLED',
  PodiumLightBottom: undefined,
});

/** The pictures of an event's card: its type's look, overridden by the main-event look, then by the ended look. */
export const generateEventsCardDataRendering = (item: EventItem, assets: AssetsMap): RenderElements => {
  // Later spreads win. An ended main event with a single game starts purple, gets the blue card
  // and the main ribbon, then keeps that card but takes the grey details, the shadowed ribbon and
  // the disabled podium. An unknown card type has no base layer, and spreading undefined is
  // harmless.
  const keys: Layer = {
    ...BASE_LOOKS[item.cardType],
    ...(item.isMainEvent && mainLook(item)),
    ...(item.eventGameplayStatus !== EVENTS_GAMEPLAY_STATUS.RUNNING && endedLook(item)),
  };
  // A role cleared by a layer stays undefined, and so does one whose picture is not in `assets`.
  return {
    ...Object.fromEntries(Object.entries(keys).map(([role, key]) => [role, key && assets[key]])),
    StrokeColor: item.isMainEvent ? MAIN_STROKE : STROKES[item.cardType],
  };
};
