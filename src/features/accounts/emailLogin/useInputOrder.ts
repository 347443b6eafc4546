import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** The keyboard's "next" key leads through the fields, in the order in which they are asked for, and then does what the form is for. */
export const useInputOrder = (count: number, submit: () => void) => {
  const inputs = useRef<(TextInput | null)[]>([]);
  return (index: number) => {
    const isLast = index === count - 1;
    return {
      ref(input: TextInput | null) {
        inputs.current[index] = input;
      },
      returnKeyType: isLast ? 'go' : 'next',
      submitBehavior: isLast ? 'blurAndSubmit' : 'submit',
      onSubmitEditing: () => (isLast ? submit() : inputs.current[index + 1]?.focus()),
    } as const;
  };
};
