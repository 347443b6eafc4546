const MOST = 200;
const ARROWS = { said: '→', heard: '←' };

/** A log of the messages between game and app, for developers. It starts collapsed at the edge of the screen. */
export const makeLog = (provider: string) => {
  const log = document.createElement('details');
  log.className = 'log';
  const title = document.createElement('summary');
  title.textContent = provider;
  const lines = document.createElement('ol');
  log.append(title, lines);
  document.body.append(log);

  return (direction: keyof typeof ARROWS, message: string) => {
    const line = document.createElement('li');
    line.className = direction;
    line.textContent = `${new Date().toTimeString().slice(0, 8)} ${ARROWS[direction]} ${message}`;
    lines.prepend(line);
    if (lines.childElementCount > MOST) lines.lastElementChild!.remove();
  };
};
