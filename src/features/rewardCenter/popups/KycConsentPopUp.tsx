import { getText } from '#/services/texts/getText';
import { TEXT_KEY } from '#/services/texts/textKeys';
import { MessagePanel } from './MessagePanel';

type Props = { onKycCheck: () => void; hideKycPopUp: () => void };

/** Says that the reward needs an identity check, and leads to it. */
export const KycConsentPopUp = ({ onKycCheck, hideKycPopUp }: Props) => (
  <MessagePanel
    title={getText(TEXT_KEY.KYC_CHECK).toUpperCase()}
    message={getText(TEXT_KEY.REWARD_CENTER_KYC_MESSAGE)}
    button={getText(TEXT_KEY.CONTINUE_BUTTON)}
    onPress={onKycCheck}
    onClose={hideKycPopUp}
  />
);
