/*
 * Draws the settings popup as one frame around changing content. The current screen name picks a
 * component, which receives the merged results of the screen and profile hooks as props. When
 * there is an outcome, it takes the place of that component under the same header. The warning box
 * sits beside the panel, and a screen raises it through `changeErrorModalInfo`.
 */
import { type ComponentType, createElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalComponent, ModalOptions } from '#/services/navigation/modalComponent';
import { queryParamProxy } from '#/services/navigation/queryParamProxy';
import { EditionPredicates } from '#/shared/editions';
import { QueryParams } from '#/shared/queryParams';
import { tabletPhone } from '#/theme/deviceChoice';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { AccountSettings } from './account/AccountSettings';
import { ChangePassword } from './account/ChangePassword';
import { UpdateEmail } from './account/UpdateEmail';
import { OutcomeView } from './components/OutcomeView';
import { SettingsHeader } from './components/SettingsHeader';
import { type ErrorModal, NO_WARNING, WarningBox } from './components/WarningBox';
import { MainSettings } from './main/MainSettings';
import type { SettingsRenderProps } from './SettingsRenderProps';
import { SettingsScreensEnum, titleOf } from './SettingsScreensEnum';
import { CustomerSupport } from './support/CustomerSupport';
import { useProfile } from './useProfile';
import { useSettingsScreens } from './useSettingsScreens';

/**
 * A name without an entry gives undefined, and the body then stays empty. `termsAndConditions`,
 * for example, has a title but no component here. A plain object would also find inherited keys
 * such as `constructor`.
 */
const SCREENS = new Map<string, ComponentType<SettingsRenderProps>>([
  [SettingsScreensEnum.settings, MainSettings],
  [SettingsScreensEnum.account, AccountSettings],
  [SettingsScreensEnum.customerSupport, CustomerSupport],
  [SettingsScreensEnum.changePassword, ChangePassword],
  [SettingsScreensEnum.updateEmail, UpdateEmail],
]);

const SettingsView = () => {
  const screens = useSettingsScreens();
  const profile = useProfile();
  // Held above the screens because both the box and the panel need it. While `show` is set the
  // panel's body is hidden but stays mounted, so a screen keeps its local state behind the
  // warning.
  const [errorModal, changeErrorModalInfo] = useState<ErrorModal>(NO_WARNING);
  const { settingsScreen, outcome, goBackHandler } = screens;
  const screen = SCREENS.get(settingsScreen);
  return (
    <>
      <View style={styles.panel}>
        <SettingsHeader
          title={titleOf(outcome?.title ?? settingsScreen)}
          onBack={settingsScreen === SettingsScreensEnum.settings ? undefined : goBackHandler}
        />
        <View style={[styles.panel, errorModal.show && styles.covered]}>
          {outcome ? (
            <OutcomeView outcome={outcome} onDone={goBackHandler} />
          ) : (
            screen && createElement(screen, { ...screens, ...profile, changeErrorModalInfo })
          )}
        </View>
      </View>
      <WarningBox errorModal={errorModal} onChange={changeErrorModalInfo} />
    </>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignSelf: 'stretch' },
  // The warning box is narrower than the panel: cut-off rows would show on both sides of it.
  covered: { display: 'none' },
});

/**
 * `Object.assign` puts these options on `SettingsView` itself, so the component and its frame are
 * exported as one value.
 */
const frame: ModalOptions = {
  AsModalProps: {
    style: tabletPhone(
      { paddingVertical: rf(40), paddingHorizontal: rf(25) },
      { marginVertical: -rf(22), marginHorizontal: -rf(30) },
    ),
    showShadow: EditionPredicates.isKez,
    closeButtonStyle: EditionPredicates.isVo
      ? { top: tabletPhone(13, rf(22)), right: 35 }
      : tabletPhone(undefined, { top: rf(22) }),
  },
  // Clears both parameters together, so that no screen name is left behind once the popup is gone.
  DismissHandler: () =>
    queryParamProxy.setQueryParams({
      [QueryParams.PARAM_MODAL]: undefined,
      [QueryParams.PARAM_SETTINGS_SCREEN]: undefined,
    }),
};

/** The settings popup: a small stack of screens for sound, account, support and sign-out. */
export const Settings: ModalComponent = Object.assign(SettingsView, frame);
