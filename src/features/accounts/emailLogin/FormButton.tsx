/*
 * Wraps the shared Button for the sign-in forms: the disabled prop chooses the picture, and the
 * remaining props are passed on unchanged.
 */
import disabledButton from '@edition/images/RoundedRect_Disabled.png';
import wideDisabledButton from '@edition/images/roundedrect-disabled-wide.png';
import primaryButton from '@edition/images/RoundedRect_Primary.png';
import widePrimaryButton from '@edition/images/roundedrect-primary-wide.png';
import type { ComponentProps } from 'react';
import { Button } from '#/components/button/Button';
import { generateRender } from '#/shared/editions';
import { BUTTON_STROKES } from '#/theme/BUTTON_STROKES';

/**
 * The result is read as one pair, so an edition's entry needs both pictures. A button without a
 * disabled prop gets the open one.
 */
const faces = generateRender({
  default: { open: primaryButton, closed: disabledButton },
  quilborne: { open: widePrimaryButton, closed: wideDisabledButton },
});

/** The submit button of a sign-in form. */
export const FormButton = (props: Omit<ComponentProps<typeof Button>, 'imageSource' | 'textStroke'>) => (
  <Button imageSource={props.disabled ? faces.closed : faces.open} textStroke={BUTTON_STROKES.PRIMARY} {...props} />
);
