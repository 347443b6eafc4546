/*
 * Takes support requests in two forms, as JSON from the app and as a form on the portal pages, and
 * files both through openTicket as mails. They differ in how they fail: the JSON route lets the
 * refusal through with its status, while the portal catches it and shows the form again with the
 * message and what was typed.
 */
import type { FastifyInstance } from 'fastify';
import { Validators } from '#/shared/validators';
import type { Backend } from '../backend';
import { formPage } from '../formPage';
import { Refusal } from '../refusal';
import { type TextFields, textFields } from '../textFields';

const HELP = '/help';
const HTML = 'text/html; charset=utf-8';
const CREATED = 201;
const UNFIT = 422;
/** Tickets are kept whole, unlike other bodies. */
const LIMIT = { bodyLimit: 100_000 };

type Ticket = { email?: unknown; subject?: unknown; message?: unknown };
type SupportRequest = {
  request?: { requester?: { email?: unknown }; subject?: unknown; comment?: { body?: unknown } };
};

/**
 * The body's values can be of any type, so this also narrows them to strings for the code that
 * follows.
 */
const hasText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== '';

const portal = ({ email, subject, message }: TextFields = {}, problem?: string) =>
  formPage({
    title: 'Help centre',
    text: 'Tell us what has happened. We answer by e-mail.',
    problem,
    fields: [
      { name: 'email', label: 'E-mail address', type: 'email', value: email },
      { name: 'subject', label: 'Subject', type: 'text', value: subject },
      { name: 'message', label: 'Message', type: 'text', value: message },
    ],
    buttons: [['send', 'Send']],
  });

/** The help desk: the call for the app's support form, and the portal. Tickets are read in the console's mailbox. */
export const helpDesk = (server: FastifyInstance, { mails }: Backend) => {
  const openTicket = ({ email, subject, message }: Ticket) => {
    if (!hasText(email) || !Validators.EMAIL(email)) throw new Refusal('We need an address to answer to.', UNFIT);
    if (!hasText(subject) || !hasText(message)) throw new Refusal('We need a subject and a message.', UNFIT);
    // The ticket is filed under the requester's own address.
    mails.send({ to: email, subject, text: message });
    // The number is that of the newest mail, so nothing may be awaited between sending and this
    // line, or another mail could come in between.
    return mails.since().at(-1)!.id;
  };

  server.post<{ Body?: SupportRequest }>(`${HELP}/api/v2/requests.json`, LIMIT, ({ body }, reply) => {
    // With these fallbacks an empty or partial body ends in openTicket's refusal instead of a
    // TypeError.
    const { requester, subject, comment } = body?.request ?? {};
    const id = openTicket({ email: requester?.email, subject, message: comment?.body });
    return reply.code(CREATED).send({ request: { id } });
  });

  for (const page of [HELP, `${HELP}/hc/en-us`]) {
    server.get(page, (_request, reply) => reply.type(HTML).send(portal()));
    server.post(page, LIMIT, ({ body }, reply) => {
      const fields = textFields(body);
      try {
        const text = `Its number is ${openTicket(fields)}.`;
        return reply.type(HTML).send(formPage({ title: 'We have your request', text }));
      } catch (error) {
        // Errors other than refusals are passed on, so that a real failure does not look like a
        // mistake in the form.
        if (!(error instanceof Refusal)) throw error;
        return reply.type(HTML).send(portal(fields, error.message));
      }
    });
  }
};
