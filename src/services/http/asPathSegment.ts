/**
 * The id may come from a link or a banner, and must not lead to another call. Dots alone would, even encoded: browsers
 * read "%2E%2E" as "..", too.
 */
export const asPathSegment = (id: string) => (/^\.+$/.test(id) ? id.replaceAll('.', '%252E') : encodeURIComponent(id));
