import { BuildConfig, withScheme } from '../../shared/buildConfig';

export type AddressSuggestion = {
  suggestion: string;
  /** Where the address is, in its parts. */
  format?: string;
};

/** An address in its parts, each a record with one name. Empty until one is picked. */
export type AddressLookupPayload = { components?: Record<string, unknown>[] };

const SEARCH = '/capture/address/v2/search';
const TOKEN = `auth-token=${BuildConfig.EXPERIAN_ENVIRONMENT_KEY ?? ''}`;

/** The service's answer; nothing when it refuses. Fails when there is none. */
const ask = async <Answer>(address: string) => {
  const reply = await fetch(address);
  return reply.ok ? ((await reply.json()) as Answer) : undefined;
};

/** The outside service that knows all postal addresses. It gets none of what our own server is told. */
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
