/*
 * Holds the state of the link form and decides what its button does. `change` stores the input,
 * `submit` turns it into a request with `toLinkRequest` and passes that to `linkAccount` or
 * `confirmAndLink`, and their outcomes come back through `tell`. The edition fixes the way of
 * proving ownership once, when the module loads.
 */
import { useState } from 'react';
import { houseInUse, showsPropertySelector } from '#/features/loyaltyCards/houses';
import { isPopupOpen } from '#/services/navigation/isPopupOpen';
import { getText } from '#/services/texts/getText';
import { GENERIC_PROPERTY } from '#/shared/constants';
import { generateRender } from '#/shared/editions';
import { Routes } from '#/shared/routes';
import { useIsMounted } from '#/shared/useIsMounted';
import { addNotif } from '#/state/notifications';
import { useIsRunning } from '#/state/oneAtATime';
import { store, useAppSelector } from '#/state/store';
import { confirmAndLink, linkAccount, type LinkOutcome } from './linkAccount';
import { type LinkValues, type LinkWay, toLinkRequest } from './linkRequest';

const way = generateRender<LinkWay>({ default: 'birthDate', vo: 'pin', quilborne: 'propertyAndPin' });
/**
 * Only the birth date is checked for age, so only that way needs the message that mentions it.
 */
const INCOMPLETE = way === 'birthDate' ? 'AGE_UNDER_18_OR_FORM_INCOMPLETE_ERROR' : 'FORM_INVALID_ERROR';

export const useLinkForm = () => {
  const houses = useAppSelector(({ properties }) => properties.data);
  // With a selector the property starts out empty, so that the player has to choose; otherwise the
  // generic property is filled in. The `pin` way sends no property and needs no selector.
  const hasSelector = way !== 'pin' && showsPropertySelector();
  const [values, setValues] = useState<LinkValues>({
    accountNumber: '',
    year: '',
    month: '',
    day: '',
    pin: '',
    propertyId: hasSelector ? '' : String(GENERIC_PROPERTY),
  });
  const [outcome, setOutcome] = useState<LinkOutcome>();
  const [hasConsented, setConsented] = useState(false);
  // Both running flags belong to the module's functions, not to this component, so a form that is
  // reopened during a request still has its button disabled.
  const isMailing = useIsRunning(confirmAndLink);
  const isLinking = useIsRunning(linkAccount);
  const house = houseInUse(houses, values.propertyId);

  const isMounted = useIsMounted();
  const isWaiting = () => isMounted() && isPopupOpen(Routes.LinkAccountForm);
  // A reply can arrive after the form has closed. It then becomes a notification, because setting
  // the outcome would show nothing.
  const tell = (told: LinkOutcome) => {
    if (isWaiting()) setOutcome(told);
    else
      store.dispatch(
        addNotif({
          // A success says itself what has happened.
          title: told.kind === 'linked' ? undefined : getText('OOPS'),
          message: told.message,
        }),
      );
  };

  return {
    way,
    hasSelector,
    values,
    outcome,
    house,
    hasConsented,
    copys: houses.textsFile,
    enableOrderCard: (house ?? houses).enableOrderCard,
    isDisabled:
      isMailing || isLinking || outcome?.kind === 'refused' || (Boolean(house?.requiresConsents) && !hasConsented),
    toggleConsent: () => setConsented(!hasConsented),
    change: (name: keyof LinkValues, value: string) => {
      // Any change lifts a refusal and so enables the button again.
      setOutcome(undefined);
      // Consent applies to one property's terms only.
      if (name === 'propertyId' && value !== values.propertyId) setConsented(false);
      // Building on `last` keeps both values when two fields change before the next render.
      setValues((last) => ({ ...last, [name]: value }));
    },
    submit: () => {
      // The functions are asked directly, because the flags from the last render may lag behind a
      // quick second press.
      if (confirmAndLink.isRunning() || linkAccount.isRunning()) return;
      const request = toLinkRequest(way, values, houses);
      // Incomplete values count as refused, which keeps the button disabled until something
      // changes.
      setOutcome(request ? undefined : { kind: 'refused', message: getText(INCOMPLETE) });
      if (!request) return;
      const confirm = () => void confirmAndLink(request, tell, isWaiting);
      // Ways with a pin link at once. With a birth date, a house that requires a password gets the
      // code mailed first; for other houses the link is tried and the password follows only if the
      // reply asks for it.
      if (way !== 'birthDate') void linkAccount(request, tell);
      else if (house?.requiresOtp) confirm();
      // The card may belong to another property than the player, so the server may ask for a password all the same.
      else void linkAccount(request, (told) => (told.needsPassword && isWaiting() ? confirm() : tell(told)));
    },
  };
};

export type LinkForm = ReturnType<typeof useLinkForm>;
