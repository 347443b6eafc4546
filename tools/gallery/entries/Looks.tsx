import bottomBar from '@edition/images/Daily_Spin/DailyBonus_Prizes_BottomBar.png';
import splash from '@edition/images/Start/Splash_BG.jpg';
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { GradientBackground } from '#/components/drawing/GradientBackground';
import { ModalBacking } from '#/components/frames/ModalBacking';
import { Picture } from '#/components/image/Picture';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { palette } from '#/theme/palette';
import { responsiveFontSize as rf, wp } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Row, Shelf } from '../Shelf';

const Panel = ({ children }: { children: ReactNode }) => (
  <View style={{ width: rf(230), padding: rf(14), gap: rf(6) }}>
    <ModalBacking />
    {children}
  </View>
);

const Field = ({ style, children }: { style: object; children: string }) => (
  <View>
    <TextInput
      placeholder={children}
      placeholderTextColor={palette.common[6]}
      maxFontSizeMultiplier={1}
      style={[{ color: palette.common[1] }, style]}
    />
  </View>
);

/** The colours that differ between editions, each on the picture it is used with. */
export default function Looks() {
  const theme = useThemeContext();
  const { Account, CustomerSupport, DefaultTooltip, FormFooter, LinkAccountForm, Login, RewardCenter, Settings } =
    theme;
  const { FtueTooltip, OfferDetail, OnboardingLayer, SideMenu, Signup, Start, TimeRemaining } = theme;
  const { Background, Border } = DefaultTooltip;
  return (
    <Shelf>
      <Row title="Side menu; tooltip">
        <View
          style={[{ width: wp(16), height: rf(130), borderWidth: 2, overflow: 'hidden' }, SideMenu.GradientContainer]}
        >
          <GradientBackground stops={SideMenu.GradientMenu.stops} borderRadius={wp(5)} />
          <RichText style={{ position: 'absolute', top: rf(50), left: rf(16) }}>Settings</RichText>
        </View>
        <View style={{ width: rf(220), height: rf(80), padding: 3 }}>
          {[Border, Background].map(({ stopColor1, stopColor2 }, at) => (
            <View key={stopColor1} style={[StyleSheet.absoluteFill, { margin: at * 3 }]}>
              <GradientBackground
                borderRadius={rf(6)}
                stops={[
                  { offset: 0, color: stopColor1 },
                  { offset: 1, color: stopColor2 },
                ]}
              />
            </View>
          ))}
          <View style={{ padding: rf(8) }}>
            <RichText style={FtueTooltip.BetterRewardsText}>Better rewards</RichText>
            <RichText style={FtueTooltip.BiggerBetsText}>with bigger bets</RichText>
            <RichText style={OnboardingLayer.TextStyle}>Tap to spin</RichText>
          </View>
        </View>
        <RichText style={TimeRemaining.TimerLabel}>TIME LEFT: 01:20:33</RichText>
      </Row>
      <Row title="Settings and account; links and messages; fields">
        <Panel>
          <GradientText style={Settings.SettingsTitle}>Settings</GradientText>
          <RichText style={Settings.SwitchDisabled}>Music, off</RichText>
          <RichText style={Account.SectionTitle}>My ID</RichText>
          <RichText style={Account.SwitchEnabled}>Promotional e-mails, on</RichText>
          <RichText style={Account.SwitchDisabled}>Promotional e-mails, off</RichText>
        </Panel>
        <Panel>
          <RichText style={[LinkAccountForm.NeedHelpText, { position: 'relative', top: 0, right: 0 }]}>
            Need help?
          </RichText>
          <RichText style={FormFooter.TermsLinkText}>Terms of Service</RichText>
          <RichText style={RewardCenter.ProfileFooterLink}>Check your benefits</RichText>
          <RichText style={CustomerSupport.GuestMessageText}>Write to support</RichText>
          <RichText style={Signup.LinksText}>Privacy policy</RichText>
          <RichText style={[Signup.errorMessage, { paddingTop: 0, paddingBottom: 0 }]}>Something went wrong</RichText>
          <RichText style={Signup.successMessage}>Your account is ready</RichText>
          <View style={{ flexDirection: 'row', gap: 6 }}>
            <View style={OfferDetail.DotStyle} />
            <View style={[OfferDetail.DotStyle, OfferDetail.InactiveDotStyle]} />
          </View>
        </Panel>
        <Panel>
          <Field style={Signup.InputField}>Sign-up</Field>
          <Field style={Login.InputField}>Login</Field>
          <Field style={CustomerSupport.InputFieldStyle}>Support</Field>
        </Panel>
      </Row>
      <Row title="Start screen">
        <View style={{ width: rf(400), height: rf(180), justifyContent: 'flex-end', alignItems: 'center' }}>
          <Picture source={splash} style={[StyleSheet.absoluteFill, { resizeMode: 'cover' }]} />
          <Picture
            source={bottomBar}
            style={{ position: 'absolute', bottom: 0, width: '100%', height: rf(50), resizeMode: 'stretch' }}
          />
          <RichText style={[Start.GuestText, { marginBottom: rf(12) }]}>PLAY AS GUEST</RichText>
        </View>
      </Row>
    </Shelf>
  );
}
