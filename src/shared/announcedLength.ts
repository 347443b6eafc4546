/**
 * How many bytes a reply should have; 0 if it does not say. Android reports no error when the connection breaks after the
 * headers: what has come by then counts as the whole, so its length must be compared.
 */
export const announcedLength = ({ headers }: Response) =>
  // That of a packed reply is the packed length.
  headers.has('content-encoding') ? 0 : Number(headers.get('content-length'));
