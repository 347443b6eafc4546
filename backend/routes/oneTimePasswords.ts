/*
 * Mails a one-time password and later checks what the player typed. The first route keeps the
 * password in memory under a transaction id, and the second needs that id, so a restart of the
 * server ends all open passwords. Success is recorded on the player, with the card if one was
 * named.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { Endpoints } from '#/shared/endpoints';
import { findCard, NO_SUCH_CARD } from '../cards';
import type { Router } from '../router';
import { Refusal } from '../refusal';

type Sent = { playerId: string; cardnum?: string; password: string; until: number; triesLeft: number };

const MINUTES = 10;

const refuse = (message: string) => {
  throw new Refusal(message, 200, { message });
};

/** Passwords of six digits that are mailed and work once. */
export const oneTimePasswordRoutes = ({ signedIn, backend }: Router) => {
  const sent = new Map<string, Sent>();

  signedIn.post(Endpoints.SEND_OTP_EMAIL_REQUEST, ({ player, fields: { cardnum, dob } }) => {
    const card = cardnum ? findCard(backend, cardnum) : undefined;
    // An unknown card and a wrong date of birth get the same message, so the reply does not tell
    // which it was.
    if (cardnum && (!card || card.dob !== dob)) refuse(NO_SUCH_CARD);
    const transactionId = randomUUID();
    // The upper bound is exclusive, so the range is 100000 to 999999 and there are always six
    // digits.
    const password = String(randomInt(100_000, 1_000_000));
    sent.set(transactionId, {
      playerId: player.id,
      cardnum,
      password,
      until: backend.now() + MINUTES * 60_000,
      triesLeft: 5,
    });
    backend.mails.send({
      to: card?.email || player.email || `the owner of player ${player.id}`,
      subject: 'Your one-time password',
      text: `Your one-time password is ${password}. It works once, within ${MINUTES} minutes.`,
      code: password,
    });
    return { success: true, otpAuthTransaction: { transactionId, userId: player.id } };
  });

  signedIn.post(Endpoints.AUTHENTICATE_OTP, ({ player, fields }) => {
    const id = fields.otpTransactionId ?? '';
    const password = sent.get(id);
    if (!password || password.playerId !== player.id || password.until < backend.now())
      return refuse('This password is no longer valid. Ask for a new one.');
    password.triesLeft -= 1;
    // A fifth wrong try brings the count from 5 to 0 and removes the password, but a correct fifth
    // try still passes below.
    if (password.triesLeft <= 0 || password.password === fields.otpValue) sent.delete(id);
    if (password.password !== fields.otpValue) return refuse('This is not the password that was sent.');
    // The password has already been removed, so it is put back if the call fails after this point.
    backend.onFailure(() => sent.set(id, password));
    player.oneTimePasswordAt = backend.now();
    // The card number is the one checked when the password was sent, not one from this request.
    if (password.cardnum) player.confirmedCard = { number: password.cardnum, at: backend.now() };
    return { success: true };
  });
};
