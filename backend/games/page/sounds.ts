const NAMES = [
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

/** The game's sounds. They are heard only while the app wants them, and after the first touch, as browsers ask. */
export const makeSounds = () => {
  const loaded = new Map<Name, AudioBuffer>();
  let isOn = false;
  let output: GainNode | undefined;

  const openOutput = () => {
    const context = new AudioContext();
    const wake = () => void context.resume();
    window.addEventListener('pointerdown', wake);
    window.addEventListener('keydown', wake);
    document.addEventListener('visibilitychange', () => void (document.hidden ? context.suspend() : context.resume()));
    const gain = new GainNode(context, { gain: Number(isOn) });
    gain.connect(context.destination);
    return gain;
  };

  return {
    /** Takes a moment: the game can be played before. */
    async load() {
      output = openOutput();
      const { context } = output;
      const load = async (name: Name) => {
        const reply = await fetch(`/games/sounds/${name}.mp3`);
        loaded.set(name, await context.decodeAudioData(await reply.arrayBuffer()));
      };
      await Promise.allSettled(NAMES.map(load));
    },
    allow(on: boolean) {
      isOn = on;
      output?.gain.setTargetAtTime(Number(on), output.context.currentTime, 0.02);
    },
    /** Plays a sound and returns what ends it. */
    play(name: Name, isLoop = false) {
      const buffer = loaded.get(name);
      if (!output || !buffer || output.context.state !== 'running') return () => {};
      const { context } = output;
      const source = new AudioBufferSourceNode(context, { buffer, loop: isLoop });
      const volume = new GainNode(context);
      source.connect(volume).connect(output);
      source.start();
      return () => {
        volume.gain.setTargetAtTime(0, context.currentTime, 0.04);
        source.stop(context.currentTime + 0.3);
      };
    },
  };
};

export type Sounds = ReturnType<typeof makeSounds>;
