/*
 * Drives the upgrade form from personal details, through documents if the server asks for them, to
 * the account details. The entries live in the store, while the hook keeps just the request for
 * documents, the address mode and the alert. The step is derived from these and from the stored
 * check result, never set directly. A submit picks the sender for the current step, and its
 * refusal or failure comes back as the alert. Closing the flow does not stop a running request, so
 * later steps check whether the flow is still there.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { FormFieldIds as Ids } from '#/components/forms/FormFieldIds';
import { useNotification } from '#/components/notices/useNotification';
import { KycDocumentTypes } from '#/features/loyaltyCards/tables/identityOptions';
import { EVENT_TYPES } from '#/services/analytics/eventTypes';
import { MetricsFacade } from '#/services/analytics/metricsFacade';
import { readRefusal } from '#/services/http/readRefusal';
import { KYC_STATUS } from '#/shared/constants';
import { setFormInfo } from '#/state/interface';
import { oneAtATime, useIsRunning } from '#/state/oneAtATime';
import type { RootState } from '#/state/slices';
import { store, useAppSelector } from '#/state/store';
import { type Alert, checkIdentity, deDupeCheck } from './identityChecks';
import { identityLayout, STATE_INPUT, UpgradeSteps } from './identityLayout';
import { type Entries, personOf, pickedAddress, textsOf } from './kycRequest';
import { finishFlow, showLockout } from './leaveFlow';
import { upgradeGuest } from './upgradeGuest';

const { personalDetails, additionalDocuments, accountDetails } = UpgradeSteps;
/** The only country whose addresses can be searched. */
const HOME = 'AU';

/**
 * Created once for the module, not per render, so that the running state outlives a redraw and a
 * second press during a request sends nothing.
 */
const submitting = oneAtATime((task: () => Promise<void>) => task());

/**
 * Marks the values as validated, since the player has not typed them and no field has checked
 * them.
 */
const preset = (values: Record<string, string>) => {
  for (const [key, value] of Object.entries(values)) store.dispatch(setFormInfo({ key, value, validated: true }));
};

/** The upgrade request needs the checked names and birth date, so a pass without them does not count. */
const selectHasPassed = ({ playerInfo: { isKYCDone, KYCResult, KYCInfo } }: RootState) =>
  Boolean(isKYCDone && KYCResult === KYC_STATUS.PASS && KYCInfo?.firstname && KYCInfo.lastname && KYCInfo.dob);

export const useIdentityFlow = () => {
  const notificationContext = useNotification();
  const isLockedOut = useAppSelector(({ playerInfo }) => playerInfo.KYCResult === KYC_STATUS.FAILED);
  // A player who passed the check earlier starts at the account details right away.
  const firstStep = useAppSelector(selectHasPassed) ? accountDetails : personalDetails;
  const country = useAppSelector(({ formInfo }) => formInfo[Ids.COUNTRY]?.value);
  const isPassport = useAppSelector(({ formInfo }) => formInfo[Ids.DOCUMENT_TYPE]?.value === KycDocumentTypes.PASSPORT);
  const [needsDocuments, setNeedsDocuments] = useState(false);
  // The country is stored beside the mode to notice when the choice belongs to a previous country.
  const [address, setAddress] = useState({ country, isManual: false });
  const [alert, setAlert] = useState<Alert>();
  // Setting state while rendering makes React render again at once, before anything is shown with
  // the old mode. The countries then match, so it does not loop. Typing by hand for AU, changing
  // to another country and coming back therefore starts with the search again.
  if (address.country !== country) setAddress({ country, isManual: false });

  const step = needsDocuments ? additionalDocuments : firstStep;
  // Undefined means the preset below has not run yet, so the first render already uses AU. A null
  // country, in contrast, is a cleared choice and becomes an empty text, which turns the search
  // off.
  const homeCountry = country === undefined ? HOME : ((country as string | null) ?? '');
  const isSearching = homeCountry === HOME && !address.isManual;
  // While searching this switches to typing, and from typing in AU back to the search. For another
  // country isManual stays false and isSearching is false anyway.
  const toggleAutocomplete = () => setAddress({ country, isManual: isSearching });

  // A layout effect, so the country is in the store before the first paint.
  useLayoutEffect(() => preset({ [Ids.COUNTRY]: HOME }), []);
  // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a state belongs to the country it was chosen for
  useEffect(() => preset({ [Ids.STATE]: '', [STATE_INPUT]: '' }), [country]);
  // Runs on opening and again when the lock-out changes, so a failed check opens the lock-out
  // popup as soon as its result is stored.
  useEffect(() => {
    if (isLockedOut) showLockout();
    else MetricsFacade.sendEvent(EVENT_TYPES.KYC_BASIC_CHECK_INIT);
  }, [isLockedOut]);

  const sendAccount = async (entries: Entries) => {
    const text = textsOf(entries);
    // Spaces around the email are dropped for both requests; the password is sent exactly as
    // typed.
    const email = text(Ids.EMAIL).trim();
    const duplicate = await deDupeCheck({ type: 'email', email });
    if (duplicate) return duplicate;
    // Throws if the upgrade fails or is not confirmed, so finishFlow is reached only with an
    // upgraded account.
    await upgradeGuest(email, text(Ids.PASSWORD));
    await finishFlow(notificationContext);
    return undefined;
  };

  const sendIdentity = async (entries: Entries) => {
    // Skipped in the document step, because the person already went through this check in the
    // first round. It then yields false, which the next line passes over.
    const duplicate = !needsDocuments && (await deDupeCheck({ type: 'dup', ...personOf(entries) }));
    if (duplicate) return duplicate;
    const checked = await checkIdentity(entries, isSearching, needsDocuments);
    // The entries are gone when the flow has been closed meanwhile.
    if (checked.needsDocuments && !needsDocuments && store.getState().formInfo[Ids.COUNTRY]) {
      // Done only on the move into the document step, so a second request for documents keeps what
      // the player has entered. The document type set here is also what makes toKycRequest add the
      // document fields.
      preset({
        [Ids.DOCUMENT_TYPE]: KycDocumentTypes.DRIVER_LICENCE,
        [Ids.DRIVER_LICENCE_STATE]: 'dl_nsw',
        [Ids.MIDDLENAME]: '',
      });
      MetricsFacade.sendEvent(EVENT_TYPES.KYC_DOCUMENT_CHECK_INIT);
    }
    // When no documents are needed, the step falls back to firstStep: account details after a
    // stored pass, otherwise personal details again.
    setNeedsDocuments(checked.needsDocuments);
    return checked.alert;
  };

  const send = async () => {
    // Read at the time of the press, so the request carries the latest entries even if the hook
    // has not rendered since.
    const entries = store.getState().formInfo;
    // A check without an address could end in the lock-out.
    if (step === personalDetails && isSearching && !pickedAddress(entries)) return toggleAutocomplete();
    try {
      // The await inside the try is what brings a rejection to the catch below. A sender that
      // returns undefined removes the previous alert.
      return setAlert(await (step === accountDetails ? sendAccount : sendIdentity)(entries));
    } catch (failure) {
      return setAlert({ type: 'error', message: readRefusal(failure).message });
    }
  };

  // An alert without a message is held back, so the form does not show an empty box.
  return {
    step,
    isLockedOut,
    layout: identityLayout({ country: homeCountry, isSearching, isPassport }),
    alert: alert?.message ? alert : undefined,
    isLoading: useIsRunning(submitting),
    toggleAutocomplete,
    submit: () => void submitting(send),
  };
};
