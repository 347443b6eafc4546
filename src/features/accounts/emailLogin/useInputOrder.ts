import { useRef } from 'react';
import type { TextInput } from 'react-native';

/** Makes the keyboard's "next" key move the focus through the fields by index, and submit on the last one. */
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
