/**
 * Loads the clips and plays them through the Web Audio API. `load` opens one audio context with a
 * gain node each for sound and music, then fetches and decodes the clips. Before that, `play` does
 * nothing and `allow` only records the switches, which become the starting gains. A clip also gets
 * a gain node of its own, so stopping fades one clip while a switch mutes a whole group.
 */
const NAMES = [
  'game_music',
  'button_bet',
  'reel_spin',
  'reel_stop',
  'near_win',
  'win_small',
  'win_big',
  'win_count',
  'free_games',
] as const;
type Name = (typeof NAMES)[number];

/** Sounds and music. Each plays only while the app allows it, and only after the first touch, as browsers require. */
export const makeSounds = () => {
  const loaded = new Map<Name, AudioBuffer>();
  const isOn = { sound: false, music: false };
  let outputs: Record<keyof typeof isOn, GainNode> | undefined;

  const openOutputs = () => {
    const context = new AudioContext();
    const wake = () => void context.resume();
    window.addEventListener('pointerdown', wake);
    window.addEventListener('keydown', wake);
    document.addEventListener('visibilitychange', () => void (document.hidden ? context.suspend() : context.resume()));
    const output = (name: keyof typeof isOn) => {
      const gain = new GainNode(context, { gain: Number(isOn[name]) });
      gain.connect(context.destination);
      return gain;
    };
    return { sound: output('sound'), music: output('music') };
  };
  const start = (name: Name, output: GainNode, isLoop: boolean) => {
    const source = new AudioBufferSourceNode(output.context, { buffer: loaded.get(name), loop: isLoop });
    const volume = new GainNode(output.context);
    source.connect(volume).connect(output);
    source.start();
    return { source, volume };
  };

  return {
    /** Takes a moment; the game does not wait for it. */
    async load() {
      outputs = openOutputs();
      const { context } = outputs.sound;
      const load = async (name: Name) => {
        const reply = await fetch(`/games/sounds/${name}.mp3`);
        loaded.set(name, await context.decodeAudioData(await reply.arrayBuffer()));
      };
      // A clip that fails to load or decode stays out of `loaded`, and the others still work.
      await Promise.allSettled(NAMES.map(load));
      if (loaded.has('game_music')) start('game_music', outputs.music, true);
    },
    allow(what: keyof typeof isOn, on: boolean) {
      isOn[what] = on;
      const gain = outputs?.[what].gain;
      gain?.setTargetAtTime(Number(on), outputs!.sound.context.currentTime, what === 'music' ? 0.3 : 0.02);
    },
    /** Plays a sound and returns a function that stops it. */
    play(name: Name, isLoop = false) {
      const context = outputs?.sound.context;
      // Callers get a function in any case, so they can stop a sound without knowing whether it
      // started.
      if (!context || context.state !== 'running' || !loaded.has(name)) return () => {};
      const { source, volume } = start(name, outputs!.sound, isLoop);
      return () => {
        volume.gain.setTargetAtTime(0, context.currentTime, 0.04);
        // After 0.3 s, or 7.5 time constants of the fade, the gain is below 0.1 %, so the cut
        // makes no click.
        source.stop(context.currentTime + 0.3);
      };
    },
  };
};

export type Sounds = ReturnType<typeof makeSounds>;
