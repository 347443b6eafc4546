const dialog = document.querySelector<HTMLDialogElement>('.notice')!;
// A press anywhere closes it: during the tutorial for the first spin, only the circle around SPIN can be pressed.
dialog.addEventListener('click', () => dialog.close());

/** Shows a modal message and resolves when it is closed. */
export const notice = (text: string, button = 'OK') =>
  new Promise((resolve) => {
    dialog.querySelector('p')!.textContent = text;
    dialog.querySelector('button')!.textContent = button;
    dialog.addEventListener('close', resolve, { once: true });
    if (!dialog.open) dialog.showModal();
  });
