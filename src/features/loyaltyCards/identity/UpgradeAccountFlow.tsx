/*
 * Draws the steps of the identity check in a card panel. `useIdentityFlow` supplies the state: the
 * current step, the layout, an alert and the loading flag. The form hands its submit and its
 * address-entry toggle back to that hook, and this component decides just how things look, such as
 * the spacing and the field widths. The exported component also carries the handler for dismissing
 * the popup.
 */
import { StyleSheet, View } from 'react-native';
import { FlowBehaviours } from '#/components/forms/FlowBehaviours';
import { Form } from '#/components/forms/Form';
import { Loading } from '#/components/notices/Loading';
import { FontText } from '#/components/text/FontText';
import { CardPanel } from '#/features/loyaltyCards/components/CardPanel';
import { openExternalUrl } from '#/platform/links';
import type { ModalComponent } from '#/services/navigation/modalComponent';
import { getText } from '#/services/texts/getText';
import { BuildConfig, withScheme } from '#/shared/buildConfig';
import { tabletPhone } from '#/theme/deviceChoice';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { tabletSize } from '#/theme/tabletSize';
import type { Alert } from './identityChecks';
import { UpgradeSteps } from './identityLayout';
import { dismissFlow, loginAtClub } from './leaveFlow';
import { useIdentityFlow } from './useIdentityFlow';

/** The server's answer decides which step comes next. */
const ALWAYS_SUBMIT = { 0: FlowBehaviours.SUBMIT, 1: FlowBehaviours.SUBMIT, 2: FlowBehaviours.SUBMIT };

/** With more fields a tablet's panel has no room to spread them. */
const MOST_SPREAD = 5;

/**
 * Without a configured help address the empty value is passed on as it is, so that the path isn't
 * appended to nothing.
 */
const openHelp = () => openExternalUrl(BuildConfig.HELP_LINK && `${withScheme(BuildConfig.HELP_LINK)}/hc/en-us`);

/**
 * The alert's type is also the palette key: entry 0 is the background and entry 1 the border. A
 * new alert type therefore needs palette colours too.
 */
const AlertBox = ({ type, title, message }: Alert) => {
  // White text is unreadable on the warning and success colours.
  const letters = [styles.words, { color: palette.common[type === 'error' ? 1 : 0] }];
  return (
    <View role="alert" style={[styles.alert, { backgroundColor: palette[type][0], borderColor: palette[type][1] }]}>
      {title && (
        <FontText weight={700} style={letters}>
          {title}
        </FontText>
      )}
      <FontText style={letters}>{message}</FontText>
    </View>
  );
};

const IdentitySteps = () => {
  const { step, isLockedOut, layout, alert, isLoading, toggleAutocomplete, submit } = useIdentityFlow();
  // Must stay below the hook call, because React needs the same hooks to run on each render.
  if (isLockedOut) return null;
  // Hidden fields take no room, so they don't count. A step that the layout lacks gives an empty
  // list instead of an error.
  const fields = layout.steps[step]?.formInputList.filter(({ hide }) => !hide) ?? [];
  // In the first step of `identityLayout`, address search shows 5 fields, which still counts as
  // roomy. Manual entry shows 4 + 7 = 11 and closes the rows up.
  const isFull = fields.length > MOST_SPREAD;
  // An alert takes the place of the log-in hint. The loading sign stands outside the dimmed view,
  // so it keeps its full opacity.
  return (
    <CardPanel title={layout.steps[step]?.title} onHelp={openHelp}>
      <View style={[styles.content, isLoading && styles.dimmed]}>
        {alert && <AlertBox {...alert} />}
        {!alert && step === UpgradeSteps.personalDetails && (
          <FontText style={[styles.words, styles.hint]} onPress={loginAtClub}>
            {getText('DETAILS_SHOULD_MATCH_DOC')}
            <FontText style={styles.link}>{getText('CLICK_HERE')}</FontText>
            {getText('LOG_IN_AND_SKIP')}
          </FontText>
        )}
        <Form
          hideTopBar
          hideBackgroungImage
          customButton
          tabletButtonMargin={isFull ? 8 : 26}
          mobileButtonMargin={2}
          layout={layout}
          step={step}
          flowBehaviour={ALWAYS_SUBMIT}
          next={submit}
          emitLayoutChange={toggleAutocomplete}
          formStyle={[styles.fields, isFull && styles.closeFields]}
          customInputStyle={step !== UpgradeSteps.accountDetails && styles.half}
        />
      </View>
      {isLoading && <Loading loading />}
    </CardPanel>
  );
};

/** Verifies that the player is 18 or over, then upgrades the account to a verified member's. */
export const UpgradeAccountFlow: ModalComponent = Object.assign(IdentitySteps, { DismissHandler: dismissFlow });

/**
 * Two fields of 48% share a row, and `space-between` leaves the other 4% as the gap; the account
 * step omits `half`. `closeFields` must follow `fields` in the style list for its smaller `rowGap`
 * to win. The two differ on tablets alone, as the phone value is rf(3) in both.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  dimmed: { opacity: 0.4 },
  words: { fontSize: rf(tabletPhone(13, 10)), textAlign: 'center' },
  hint: { marginVertical: rf(tabletPhone(8, 4)), paddingHorizontal: rf(16) },
  link: { textDecorationLine: 'underline' },
  alert: { marginVertical: rf(4), marginHorizontal: rf(16), padding: rf(2), borderWidth: 1, borderRadius: rf(4) },
  fields: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: tabletPhone(tabletSize(22, 10), rf(3)),
    paddingHorizontal: rf(16),
  },
  closeFields: { rowGap: tabletPhone(tabletSize(6, 4), rf(3)) },
  half: { width: '48%' },
});
