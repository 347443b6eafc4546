import { getText } from '#/services/texts/getText';
import { MessagePanel } from './MessagePanel';

type Props = { onKycCheck: () => void; hideKycPopUp: () => void };

/** Says that the reward needs an identity check, and leads to it. */
export const KycConsentPopUp = ({ onKycCheck, hideKycPopUp }: Props) => (
  <MessagePanel
    title={getText('KYC_CHECK').toUpperCase()}
    message={getText('REWARD_CENTER_KYC_MESSAGE')}
    button={getText('CONTINUE_BUTTON')}
    onPress={onKycCheck}
    onClose={hideKycPopUp}
  />
);
