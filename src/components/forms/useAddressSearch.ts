import { useRef, useState } from 'react';
import { type AddressLookupPayload, addressLookup, type AddressSuggestion } from '#/services/addresses/addressLookup';
import { getText } from '#/services/texts/getText';

/** Manual entry is offered once the text is longer than this, since the address may have no match. */
const OFFERS_MANUAL_AFTER = 2;
const SEARCHES_FROM = 5;

/**
 * Searches for addresses while the player types. Replies can arrive out of order, so only the latest change's counts.
 */
export const useAddressSearch = (settle: (address: AddressLookupPayload) => void) => {
  const [suggestions, setSuggestions] = useState<AddressSuggestion[]>([]);
  const [isManualOffered, setManualOffered] = useState(false);
  const latestChange = useRef(0);

  const end = (matches: AddressSuggestion[] | undefined, address: AddressLookupPayload) => {
    if (matches) setSuggestions(matches);
    settle(address);
  };

  const findMatches = async (text: string) => {
    const found = await addressLookup.search(text);
    return found?.length === 0 ? [{ suggestion: getText('NO_MATCHES') }] : found;
  };

  const follow = async (text: string, picked?: AddressSuggestion) => {
    const change = ++latestChange.current;
    if (text.length > OFFERS_MANUAL_AFTER) setManualOffered(true);
    if (!picked && text.length < SEARCHES_FROM) {
      end([], {});
      return;
    }
    try {
      const address = picked?.format ? await addressLookup.format(picked.format) : {};
      const matches = picked ? [] : await findMatches(text);
      if (change === latestChange.current) end(matches, address);
    } catch {
      // Ignored: the suggestions stay, so the player can try again.
    }
  };

  return { suggestions, isManualOffered, follow };
};
