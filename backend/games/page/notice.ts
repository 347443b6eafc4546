const dialog = document.querySelector<HTMLDialogElement>('.notice')!;

/** Tells the player something and waits until it is read. */
export const notice = (text: string, button = 'OK') =>
  new Promise((resolve) => {
    dialog.querySelector('p')!.textContent = text;
    dialog.querySelector('button')!.textContent = button;
    dialog.addEventListener('close', resolve, { once: true });
    if (!dialog.open) dialog.showModal();
  });
