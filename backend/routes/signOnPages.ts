/*
 * Serves the sign-on and activation pages that a browser opens for the app. A submitted form logs
 * in or creates an account, then redirects to the app's callback with a code that the sign-on API
 * exchanges for a session. Refused logins show the form again with the reason. The callback
 * address is checked both when the form is shown and when it is submitted, as each request brings
 * its own.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { emailKey } from '../accounts';
import type { Backend } from '../backend';
import { addressOf } from '../router';
import { formPage } from '../formPage';
import { Refusal } from '../refusal';
import { signUp } from '../signUp';
import { type TextFields, textFields } from '../textFields';
import { ACTIVATION, callbackOf, SIGN_ON } from './signOn';

const HTML = 'text/html; charset=utf-8';
/**
 * `URL.hostname` keeps the brackets of an IPv6 address, so they belong in this entry.
 */
const LOOPBACK = new Set(['localhost', '127.0.0.1', '[::1]']);

/** Validates the redirect URL, so that the code goes only to the app. */
const backTo = (request: FastifyRequest, asked?: string) => {
  const usual = callbackOf(addressOf(request));
  if (!asked || asked === usual) return usual;
  const url = URL.canParse(asked) ? new URL(asked) : undefined;
  // On a loopback host the port is free, but the whole URL must equal the callback for its origin.
  // Another path or an added query is refused.
  const isOurs = url && LOOPBACK.has(url.hostname) && url.href === callbackOf(url.origin);
  if (!isOurs) throw new Refusal('This address is not one of the app.', 400);
  return asked;
};

const signOnPage = (email = '', problem?: string) =>
  formPage({
    title: 'Sign on',
    text: 'One account for the casino and its app.',
    problem,
    fields: [
      { name: 'email', label: 'E-mail address', type: 'email', value: email },
      { name: 'password', label: 'Password', type: 'password' },
    ],
    buttons: [
      ['login', 'Log in'],
      ['create', 'Create account'],
    ],
  });

/** The casino's single sign-on pages. They use the app's e-mail accounts, and redirect back with a one-time code. */
export const signOnPages = (server: FastifyInstance, backend: Backend) => {
  const { accounts, players, tickets, inOneStep } = backend;

  // Any action other than "create" is treated as a login.
  const whoIs = ({ action, email = '', password = '' }: TextFields) => {
    if (action === 'create') {
      const id = signUp(backend, { email, password });
      players.change(id, (player) => {
        // The setting is copied to the account when it is created, so changing it later does not
        // affect existing accounts.
        player.needsActivation = backend.settings.signOnNeedsActivation;
        // Marks the account as not yet played in the app, which is what card linking requires.
        player.isOnlyAtSignOn = true;
      });
      return id;
    }
    const key = emailKey(email);
    if (!accounts.hasPassword(key, password)) throw new Refusal('This e-mail address and password do not match.');
    // The password matched for this key, so the account exists and the assertion holds.
    return accounts.playerOf(key)!;
  };

  server.get(SIGN_ON, (request, reply) => {
    // Only the check matters here: a wrong address is refused before the form appears.
    backTo(request, textFields(request.query).redirect_uri);
    return reply.type(HTML).send(signOnPage());
  });
  server.post(SIGN_ON, (request, reply) => {
    // Stands outside the `try`, so a refused address is not reported on the form as a login
    // problem.
    const back = backTo(request, textFields(request.query).redirect_uri);
    const fields = textFields(request.body);
    try {
      const id = inOneStep(() => whoIs(fields));
      const code = tickets.issue('sign on', id);
      // Status 303 makes the browser follow with a GET, so the password is not posted to the
      // callback.
      return reply.redirect(`${back}?code=${code}`, 303);
    } catch (error) {
      // Only refusals are meant for the visitor. Other errors go on to the server's error
      // handling.
      if (!(error instanceof Refusal)) throw error;
      return reply.type(HTML).send(signOnPage(fields.email, error.message));
    }
  });

  // The page appears without a look at its ticket, which is checked when the button is pressed.
  server.get(ACTIVATION, (_request, reply) =>
    reply.type(HTML).send(
      formPage({
        title: 'Activate your account',
        text: 'Your account is new. Confirm that it is yours, and play.',
        buttons: [['activate', 'Activate']],
      }),
    ),
  );
  server.post(ACTIVATION, (request, reply) => {
    const id = inOneStep(() => {
      const playerId = tickets.use('activate', textFields(request.query).ticket ?? '');
      if (!playerId) throw new Refusal('This page is too old. Please sign on again.', 400);
      players.change(playerId, (player) => {
        player.needsActivation = false;
      });
      return playerId;
    });
    // Activation ends with a fresh sign-on code, so the app can repeat the exchange that was
    // refused. The link carries no redirect address, hence the usual callback.
    return reply.redirect(`${callbackOf(addressOf(request))}?code=${tickets.issue('sign on', id)}`, 303);
  });
};
