import { useState } from 'react';
import { Guarded } from '#/app/Guarded';
import { type SignupProps, StartScreen } from '#/features/accounts/public';
import { lateScreen } from './lateScreen';

const LateSignup = lateScreen('accounts', 'Signup');

/** The sign-up dialog, loaded on first opening. It then stays mounted, so that its input survives closing it. */
const Signup = (props: SignupProps) => {
  const [isNeeded, setIsNeeded] = useState(false);
  if (props.isVisible && !isNeeded) setIsNeeded(true);
  const giveUp = () => {
    props.closeModal();
    setIsNeeded(false);
  };
  return (
    isNeeded && (
      <Guarded onFailure={giveUp}>
        <LateSignup {...props} />
      </Guarded>
    )
  );
};

export const Start = () => <StartScreen Signup={Signup} />;
