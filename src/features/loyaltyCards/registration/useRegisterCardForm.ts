/*
 * Holds the state of the registration form and sends it. Typed values, the picked house, the
 * consent and the last outcome are kept apart, and the visible fields and the button's state are
 * derived from them on each render. A submit first checks the values locally, and only a faultless
 * form becomes a request. Its answer comes back as an outcome with a text to show, for a success
 * as for a failure.
 */
import { useState } from 'react';
import { getPlayerProfile } from '#/features/accounts/public';
import { houseInUse, propertyInUse, showsPropertySelector } from '#/features/loyaltyCards/houses';
import { refreshMembership } from '#/features/loyaltyCards/refreshMembership';
import { type RegisterCardRequest, registerNewCardApi } from '#/features/loyaltyCards/registerNewCardApi';
import { handleQueryLoggerEvents } from '#/services/analytics/errorReporters';
import { callServer } from '#/services/http/callServer';
import { readRefusal } from '#/services/http/readRefusal';
import { getText } from '#/services/texts/getText';
import { GENERIC_PROPERTY } from '#/shared/constants';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import { store, useAppSelector } from '#/state/store';
import {
  generateInitialValues,
  findMalformed,
  generateReqObject,
  getFieldsObject,
  hasRequiredValues,
  isComplete,
} from './registrationRules';

type Outcome = { success: boolean; message: string };

const { postRegisterNewCard } = registerNewCardApi.endpoints;
const report = (failure: unknown) => handleQueryLoggerEvents(failure);

const registerCard = oneAtATime(async (request: RegisterCardRequest): Promise<Outcome> => {
  const fallback = getText('ONE_TIME_PASSWORD_AUTENTICATION_ERROR');
  try {
    const send = () => store.dispatch(postRegisterNewCard.initiate(request, { track: false })).unwrap();
    const { success, msg, error } = await callServer(report, send, { keepsRefusal: true });
    if (!success) return { success: false, message: error || fallback };
    // Not awaited, so the success shows at once. The profile is read after the membership has been
    // refreshed, and a failure of either is reported without turning the finished registration
    // into an error.
    refreshMembership()
      .then(() => getPlayerProfile())
      .catch(report);
    return { success: true, message: msg || getText('REGISTER_REWARD_CARD_SUCCESS') };
  } catch (failure) {
    return { success: false, message: readRefusal(failure, fallback).message };
  }
});

export const useRegisterCardForm = () => {
  const houses = useAppSelector(({ properties }) => properties.data);
  const hasSelector = showsPropertySelector();
  const [picked, setPicked] = useState('');
  // Until a house is picked, the generic property stands in for the look-up, while picked itself
  // stays empty.
  const house = houseInUse(houses, picked || String(GENERIC_PROPERTY));
  const fields = getFieldsObject(house?.signupFormSettings ?? houses.defaultSignupFormSettings);
  // Computed at the first render only: a later pick changes the visible fields but keeps what was
  // typed.
  const [entered, setEntered] = useState(() =>
    generateInitialValues(getFieldsObject(houses.defaultSignupFormSettings), fields),
  );
  const [hasConsented, setConsented] = useState(false);
  const [outcome, setOutcome] = useState<Outcome>();
  const isSending = useIsRunning(registerCard);
  // The house is laid over the typed values here, so entered never has to follow a pick.
  const values: typeof entered = { ...entered, propertyId: propertyInUse(houses, picked) };

  return {
    values,
    fields,
    house,
    hasSelector,
    hasConsented,
    outcome,
    /** The terms depend on the property, so the footer waits for a pick. */
    hasFooter: !hasSelector || picked !== '' || houses.userProperty !== GENERIC_PROPERTY,
    isDisabled: isSending || (Boolean(house?.requiresConsents) && !hasConsented) || !hasRequiredValues(values, fields),
    toggleConsent: () => setConsented(!hasConsented),
    change: (name: string, value: string) => {
      setOutcome(undefined);
      // A state belongs to its country: going from US to CA drops a chosen "TX", while choosing US
      // again keeps it.
      setEntered((last) => ({
        ...last,
        [name]: value,
        ...(name === 'country' && value !== last.country && { state: '' }),
      }));
    },
    pickHouse: (propertyId: string) => {
      setOutcome(undefined);
      // A consent holds for one house's terms, so another pick withdraws it and picking the same
      // house again does not.
      if (propertyId !== picked) setConsented(false);
      setPicked(propertyId);
    },
    submit: async () => {
      // Missing values or a player under age give the general text, and a malformed value is named
      // only once everything is there.
      const mistake = isComplete(values, fields, hasSelector)
        ? findMalformed(values, fields)
        : getText('REGISTER_REWARD_CARD_ERROR_MESSAGE');
      setOutcome(mistake ? { success: false, message: mistake } : undefined);
      if (!mistake) setOutcome(await registerCard(generateReqObject(values, houses.userProperty, picked !== '')));
    },
  };
};

export type RegisterCardForm = ReturnType<typeof useRegisterCardForm>;
