/**
 * Encodes an untrusted id (from a link or banner) so that it cannot change the request's path. Ids of dots alone are
 * encoded twice, because browsers read "%2E%2E" as ".." too.
 */
export const asPathSegment = (id: string) => (/^\.+$/.test(id) ? id.replaceAll('.', '%252E') : encodeURIComponent(id));
