import { Refusal } from './refusal';

type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
/** An empty template is a free-form map: any key is allowed. */
const isOpen = (template: Fields) => Object.keys(template).length === 0;
const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Fills the fields that a stored record lacks with the template's defaults, recursively. */
export const completed = <Template extends object>(template: Template, stored: unknown): Template => {
  if (!isFields(stored)) return template;
  const fields = template as Fields;
  const added = Object.entries(fields).map(([name, value]) => {
    const found = stored[name];
    if (found === undefined) return [name, value];
    return [name, isFields(value) && isFields(found) ? completed(value, found) : found];
  });
  return { ...stored, ...(Object.fromEntries(added) as Template) };
};

/**
 * Returns the record with `changes` merged in recursively. null restores the template's value; a field or a type that
 * the template does not have is refused.
 */
export const changed = <Template extends object>(template: Template, record: Template, changes: unknown): Template => {
  if (!isFields(changes)) throw new Refusal('Send a record with the fields to change.', 400);
  const next = { ...record } as Fields;
  for (const [name, value] of Object.entries(changes)) {
    const usual = (template as Fields)[name];
    if (isOpen(template as Fields)) {
      if (value === null) delete next[name];
      else next[name] = value;
    } else if (!Object.hasOwn(template, name)) {
      throw new Refusal(`There is no "${name}". There are: ${Object.keys(template).join(', ')}.`, 400);
    } else if (value === null) {
      next[name] = usual;
    } else if (usual !== null && kindOf(usual) !== kindOf(value)) {
      throw new Refusal(`"${name}" must be a ${kindOf(usual)}.`, 400);
    } else {
      next[name] = isFields(usual) ? changed(usual, next[name] as Fields, value) : value;
    }
  }
  return next as Template;
};
