import type { Schema } from '@cfworker/json-schema';
import type { FastifyInstance } from 'fastify';
import { getSchema } from '#/services/http/replySchemas';
import type { MethodKey } from '#/services/http/requestSettings';
import { FLAG_DEFAULT_VALUES } from '#/shared/featureFlags';
import type { Backend } from './backend';
import { isCall } from './watchRequests';

/** The app validates some replies: what their schemas fix is the same on every server. */
const fixedForm = (url: string, method: string) => {
  const endpoint = url.replace(/\/:.*/, '');
  const isValidated = FLAG_DEFAULT_VALUES.fe_jsonschema_validation?.[endpoint]?.[method as MethodKey]?.enabled;
  return isValidated ? getSchema(endpoint, method as MethodKey) : undefined;
};

const allows = ({ type: types }: Schema, type: string) => types === undefined || [types].flat().includes(type as never);

const memberSchema = ({ properties = {}, patternProperties = {} }: Schema, name: string) =>
  (properties[name] ?? Object.values(patternProperties)[0]) as Schema | undefined;

const elementSchema = ({ items }: Schema) => [items].flat()[0] as Schema | undefined;

/** Keyed by slot, as in {"0": ..., "1": ..., "7": ...}. A record keyed by ids, such as those of games, has no 0. */
const hasSlots = (names: string[]) =>
  names.every((name) => /^\d+$/.test(name)) && (names.length === 0 || names.includes('0'));

const isEmpty = (value: unknown) => value === undefined || value === '' || (Array.isArray(value) && value.length === 0);

/** The same reply as another server may write it: numbers as texts, records of slots as lists, empty slots as null. */
export const loosened = (value: unknown, schema: Schema = {}): unknown => {
  if (typeof value === 'number') return allows(schema, 'string') ? String(value) : value;
  if (Array.isArray(value)) return value.map((element) => loosened(element, elementSchema(schema)));
  if (typeof value !== 'object' || value === null) return value;

  const members = Object.entries(value).map(([name, member]) => [name, loosened(member, memberSchema(schema, name))]);
  const record = Object.fromEntries(members) as Record<string, unknown>;
  const names = Object.keys(record);
  if (!hasSlots(names) || !allows(schema, 'array')) return record;
  const length = Math.max(-1, ...names.map(Number)) + 1;
  return Array.from({ length }, (_, slot) => (isEmpty(record[slot]) ? null : record[slot]));
};

/** With the setting `looseReplies`, the app's calls are answered in that form. */
export const loosenReplies = (server: FastifyInstance, backend: Backend) => {
  server.addHook('preSerialization', async (request, _reply, payload) =>
    backend.settings.looseReplies && isCall(request)
      ? loosened(payload, fixedForm(request.routeOptions.url ?? '', request.method))
      : payload,
  );
};
