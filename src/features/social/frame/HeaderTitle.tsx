/*
 * Draws a frame or tab title as gradient text in the theme's style.
 */
import { GradientText } from '#/components/text/GradientText';
import { useThemeContext } from '#/theme/ThemeContext';

export const HeaderTitle = ({ title }: { title: string }) => (
  <GradientText style={useThemeContext().Social.HeaderTitle}>{title}</GradientText>
);
