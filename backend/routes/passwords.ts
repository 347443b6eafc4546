import type { FastifyInstance } from 'fastify';
import { Endpoints } from '../../src/shared/endpoints';
import { emailKey } from '../accounts';
import type { Backend } from '../backend';
import type { Doors } from '../doors';
import { formPage } from '../formPage';
import { Refusal } from '../refusal';
import { checkPassword } from '../signUp';
import { textFields } from '../textFields';

const PAGE = '/new-password';
const HTML = 'text/html; charset=utf-8';
const MINUTES = 60;

type Link = { id?: string; token?: string };

const tooOld = () => new Refusal('This link is no longer valid. Ask for a new one in the app.');

const checkLink = ({ tickets }: Backend, { id, token = '' }: Link) => {
  if (!id || tickets.look('new password', token) !== id) throw tooOld();
};

const changePassword = (backend: Backend, { id, token = '', password = '' }: Link & { password?: string }) => {
  const { accounts, players, sessions, tickets } = backend;
  checkLink(backend, { id, token });
  checkPassword(password);
  const playerId = tickets.use('new password', token)!;
  accounts.add(emailKey(players.get(playerId).email), playerId, password);
  // Signs out everybody who used the old password.
  sessions.expire(playerId, false);
};

/** Password reset by an e-mailed link. */
export const passwordRoutes = ({ anyone, backend }: Doors) => {
  const { accounts, mails, tickets } = backend;

  anyone.post(Endpoints.FORGOT_PASSWORD, ({ fields: { email = '' }, home }) => {
    const id = accounts.playerOf(emailKey(email));
    if (!id) throw new Refusal('There is no account with this e-mail address.');
    const token = tickets.issue('new password', id, MINUTES);
    mails.send({
      to: email,
      subject: 'Choose a new password',
      text: `Open this page within an hour to choose a new password:\n${home}${PAGE}?i=${id}&t=${token}`,
    });
    return { success: true };
  });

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
  const draw = (problem?: string) =>
    formPage({
      title,
      problem,
      fields: [{ name: 'password', label: 'New password', type: 'password' }],
      buttons: [['save', 'Save']],
    });

  server.get(PAGE, (_request, reply) => reply.type(HTML).send(draw()));
  server.post(PAGE, ({ query, body }, reply) => {
    const [{ i, t }, { password }] = [textFields(query), textFields(body)];
    reply.type(HTML);
    try {
      changePassword(backend, { id: i, token: t, password });
      return reply.send(formPage({ title: 'Your password is changed', text: 'Log in with it in the app.' }));
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return reply.send(draw(error.message));
    }
  });
};
