import { BuildConfig, withScheme } from '#/shared/buildConfig';

export type AddressSuggestion = {
  suggestion: string;
  /** URL that returns the address split into components. */
  format?: string;
};

/** An address as components, each an object with a single key. Empty until an address is picked. */
export type AddressLookupPayload = { components?: Record<string, unknown>[] };

const SEARCH = '/capture/address/v2/search';
const TOKEN = `auth-token=${BuildConfig.EXPERIAN_ENVIRONMENT_KEY ?? ''}`;

/** Fetches JSON. Resolves to undefined on an error status; rejects if there is no reply. */
const ask = async <Answer>(address: string) => {
  const reply = await fetch(address);
  return reply.ok ? ((await reply.json()) as Answer) : undefined;
};

/** The third-party postal address lookup. Uses plain `fetch`, so that it gets none of our headers or device fields. */
export const addressLookup = {
  async search(text: string) {
    const host = withScheme(BuildConfig.ADDRESS_LOOKUP_ROOT ?? '');
    const found = await ask<{ results: AddressSuggestion[] }>(
      `${host}${SEARCH}?${TOKEN}&query=${encodeURIComponent(text)}&country=AUS`,
    );
    if (found && !Array.isArray(found.results)) throw new Error('The address service sent no list.');
    return found?.results;
  },

  async format(link: string): Promise<AddressLookupPayload> {
    const address = await ask<AddressLookupPayload>(`${link}&${TOKEN}`);
    if (!address?.components) return {};
    return { ...address, components: [...address.components, { manual: false }] };
  },
};
