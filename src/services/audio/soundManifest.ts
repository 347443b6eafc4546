/*
 * Ties each sound key to a bundled file and says whether it loops. preloadSounds makes a player
 * for every entry and saves it under the same key, by which SoundManager looks it up, so a new
 * sound needs just an import and an entry here. The loop flag also decides whether
 * NativeSoundService pauses the sound in the background.
 */
import alert from '@edition/sounds/alert.mp3';
import ambient from '@edition/sounds/ambient.mp3';
import bonus from '@edition/sounds/bonus_large.mp3';
import backgroundMusic from '@edition/sounds/MUS_LoobyMusic_NWQames_Loop.mp3';
import buttonClick from '@edition/sounds/SFX_Button_Click_2.mp3';
import coinDropLoop from '@edition/sounds/SFX_CoinWithBell_Loop_1a.mp3';
import coinDropTerminator from '@edition/sounds/SFX_CoinWithBell_Terminator_1a.mp3';
import crowdsTalking from '@edition/sounds/SFX_Crowd_Chatter.mp3';
import featureCompletion from '@edition/sounds/SFX_Feature_Complete.mp3';
import lockOpen from '@edition/sounds/SFX_New_Game_Unlocked_2.mp3';
import popUp from '@edition/sounds/SFX_SwishIn_1_soft.mp3';
import popUpReverse from '@edition/sounds/SFX_SwishIn_1_soft_reversed.mp3';

/** All sounds of the app by the key under which they are played. */
export const SoundManifest = {
  bonus: { url: bonus, loop: false },
  alert: { url: alert, loop: false },
  ambient: { url: ambient, loop: true },
  backgroundMusic: { url: backgroundMusic, loop: true },
  crowdsTalking: { url: crowdsTalking, loop: true },
  buttonClick: { url: buttonClick, loop: false },
  /** Played once despite its name, followed by the terminator sound. */
  coinDropLoop: { url: coinDropLoop, loop: false },
  coinDropTerminator: { url: coinDropTerminator, loop: false },
  featureCompletion: { url: featureCompletion, loop: false },
  lockOpen: { url: lockOpen, loop: false },
  popUp: { url: popUp, loop: false },
  popUpReverse: { url: popUpReverse, loop: false },
} as const;

/**
 * Derived from the manifest, so renaming or removing an entry makes calls that still use the old
 * key fail to compile.
 */
export type SoundKey = keyof typeof SoundManifest;
