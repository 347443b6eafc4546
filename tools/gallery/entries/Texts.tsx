import { View } from 'react-native';
import { FontText } from '#/components/text/FontText';
import { GradientText } from '#/components/text/GradientText';
import { RichText } from '#/components/text/RichText';
import { StrokedText } from '#/components/text/StrokedText';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';
import { responsiveFontSize as rf } from '#/theme/responsiveSize';
import { useThemeContext } from '#/theme/ThemeContext';
import { Row, Shelf } from '../Shelf';

const WEIGHTS = [300, 400, 500, 600, 700, 800];

export default function Texts() {
  const { Congrats, OfferDetail, RateUs, Settings } = useThemeContext();
  return (
    <Shelf>
      <Row title="FontText: 300 to 800, slanted">
        {WEIGHTS.map((weight) => (
          <FontText key={weight} weight={weight} style={{ fontSize: rf(16) }}>
            Jackpot {weight}
          </FontText>
        ))}
        <FontText weight={600} italic style={{ fontSize: rf(16) }}>
          slanted
        </FontText>
      </Row>
      <Row title="RichText: a link inside a text">
        <RichText>
          By playing you accept the{' '}
          <FontText weight={700} style={{ textDecorationLine: 'underline' }} onPress={() => undefined}>
            Terms of Service
          </FontText>
          .
        </RichText>
      </Row>
      <Row title="StrokedText: rims of 0.2, 0.5 and 0.9">
        {[0.2, 0.5, 0.9].map((width) => (
          <StrokedText key={width} strokeWidth={width} strokeColor="#9d2315">
            <FontText weight={700} style={{ fontSize: rf(18) }}>
              12h 45m
            </FontText>
          </StrokedText>
        ))}
        <StrokedText strokeWidth={0.2} strokeColor={BUTTON_STROKES.YELLOW}>
          <FontText weight={700} style={{ fontSize: rf(18) }}>
            no rim
          </FontText>
        </StrokedText>
      </Row>
      <Row title="GradientText: from the theme, and of its own colours">
        <GradientText style={Congrats.Congratulations}>Congratulations!</GradientText>
        <GradientText style={Settings.SettingsTitle}>Settings</GradientText>
        <GradientText style={OfferDetail.RewardName}>Lobby credit</GradientText>
        <GradientText style={RateUs.SubtitleText}>Enjoying the games?</GradientText>
        <GradientText style={{ fontSize: rf(26), fontWeight: '700', colorStop1: '#ffef97', colorStop2: '#ff8504' }}>
          Big Jackpot 1,250,000
        </GradientText>
      </Row>
      <Row title="RichText drawn: gradient, rim, shadow, tint">
        <View style={{ width: rf(160), backgroundColor: '#0003' }}>
          <RichText
            svg
            svgWidth="100%"
            svgHeight={rf(24)}
            substractHeight={rf(4)}
            style={{ fontSize: rf(18), fontWeight: '700', textAlign: 'center' }}
            gradient={{
              x1: 0,
              y1: 0,
              x2: 0,
              y2: rf(24),
              stops: [
                { offset: 0.3, color: '#ffffff' },
                { offset: 1, color: '#ffb300' },
              ],
            }}
            stroke="#000"
            strokeWidth={0.5}
            textShadow
          >
            Missions page
          </RichText>
        </View>
        <View style={{ width: rf(100), backgroundColor: '#0003' }}>
          <RichText svg svgWidth="100%" svgHeight={rf(20)} style={{ fontSize: rf(16), color: '#fae465' }}>
            Plain page
          </RichText>
        </View>
      </Row>
    </Shelf>
  );
}
