/*
 * Lets a player who forgot the password choose a new one through a mailed link, either in the app
 * or on a page of this server. Both ways end in changePassword, which checks the link and the
 * password, uses up the ticket and ends the old sessions. The ticket is bound to the account's
 * address and version.
 */
import type { FastifyInstance } from 'fastify';
import { Endpoints } from '#/shared/endpoints';
import { emailKey } from '../accounts';
import type { Backend } from '../backend';
import type { Router } from '../router';
import { formPage } from '../formPage';
import { Refusal } from '../refusal';
import { checkPassword } from '../signUp';
import { textFields } from '../textFields';

const PAGE = '/new-password';
const DONE = '/new-password/done';
/**
 * After a 303 the browser fetches the next page with GET, whatever the method of the first request
 * was.
 */
const SEE_OTHER = 303;
const HTML = 'text/html; charset=utf-8';
/**
 * The mail's text says "within an hour", so change the two together.
 */
const MINUTES = 60;

type Link = { id?: string; token?: string };

const TOO_OLD = 'This link is no longer valid. Ask for a new one in the app.';

/** A link is for the account as it was: it ends when an address or the password is changed, also by another link. */
const purposeOf = ({ accounts, players }: Backend, id: string) =>
  `new password ${emailKey(players.get(id).email)} ${accounts.versionOf(id)}` as const;

/**
 * The id has to be checked first, because purposeOf reads that player's e-mail address. Looking at
 * a ticket does not use it up, so a link can be checked and drawn several times.
 */
const isValid = (backend: Backend, { id = '', token = '' }: Link) =>
  backend.players.has(id) && backend.tickets.look(purposeOf(backend, id), token) === id;

const checkLink = (backend: Backend, link: Link) => {
  if (!isValid(backend, link)) throw new Refusal(TOO_OLD);
};

const changePassword = (backend: Backend, { id = '', token = '', password = '' }: Link & { password?: string }) => {
  const { accounts, sessions, tickets } = backend;
  checkLink(backend, { id, token });
  // A password that is refused here leaves the ticket unused, and the player can try again with
  // the same link.
  checkPassword(password);
  backend.inOneStep(() => {
    // The ticket must be used before the password changes. The change gives the account a new
    // version, and with it another purpose, which the token would no longer fit.
    tickets.use(purposeOf(backend, id), token);
    accounts.changePassword(id, password);
    // Signs out everybody who used the old password.
    sessions.expire(id, false);
  });
};

/** Password reset by an e-mailed link. */
export const passwordRoutes = ({ anyone, backend }: Router) => {
  const { accounts, mails, tickets } = backend;

  anyone.post(Endpoints.FORGOT_PASSWORD, ({ fields: { email = '' }, home }) => {
    const id = accounts.playerOf(emailKey(email));
    if (!id) throw new Refusal('There is no account with this e-mail address.');
    const token = tickets.issue(purposeOf(backend, id), id, MINUTES);
    mails.send({
      to: email,
      subject: 'Choose a new password',
      text: `Open this page within an hour to choose a new password:\n${home}${PAGE}?i=${id}&t=${token}`,
    });
    return { success: true };
  });

  // The app can call this before it asks for a password; the link stays usable.
  anyone.post(Endpoints.RECOVER_PASSWORD_TOKEN_CHECK, ({ fields }) => {
    checkLink(backend, fields);
    return { success: true };
  });
  anyone.post(Endpoints.RECOVER_PASSWORD, ({ fields }) => {
    changePassword(backend, fields);
    return { success: true };
  });
};

const title = 'Choose a new password';

/** The page behind the mailed link. */
export const passwordPages = (server: FastifyInstance, backend: Backend) => {
  // The short names are those in the mailed URL.
  const linkOf = (query: unknown): Link => {
    const { i, t } = textFields(query);
    return { id: i, token: t };
  };
  // The link is checked at every drawing. If it has ended in the meantime, the page shows only
  // that message, without a password field, whatever problem was passed in.
  const draw = (link: Link, problem?: string) =>
    isValid(backend, link)
      ? formPage({
          title,
          problem,
          fields: [{ name: 'password', label: 'New password', type: 'password' }],
          buttons: [['save', 'Save']],
        })
      : formPage({ title, problem: TOO_OLD });

  server.get(PAGE, ({ query }, reply) => reply.type(HTML).send(draw(linkOf(query))));
  // The id and token come from the URL here too, and only the password comes from the form.
  server.post(PAGE, ({ query, body }, reply) => {
    const link = linkOf(query);
    try {
      changePassword(backend, { ...link, password: textFields(body).password });
    } catch (error) {
      // A refusal is shown on the form again, while other errors are left to the server.
      if (!(error instanceof Refusal)) throw error;
      return reply.type(HTML).send(draw(link, error.message));
    }
    // A page of its own, because a reload would submit the password again, and be refused.
    return reply.redirect(DONE, SEE_OTHER);
  });
  server.get(DONE, (_request, reply) =>
    reply.type(HTML).send(formPage({ title: 'Your password is changed', text: 'Log in with it in the app.' })),
  );
};
