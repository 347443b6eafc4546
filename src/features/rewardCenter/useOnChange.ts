import { useEffect, useRef } from 'react';

/** Calls `onChange` each time the value has changed, but not for its first one. */
export const useOnChange = <Value>(value: Value, onChange: (value: Value) => void) => {
  const last = useRef(value);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    onChange(value);
  });
};
