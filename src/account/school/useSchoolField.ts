import { useState } from 'react';
import { useSchoolSuggestions } from './useSchoolSuggestions';

/** The state of a `SchoolField`, but for the school's name and id: those are its owner's. */
export function useSchoolField(name: string) {
  const { status, retry, ...suggestions } = useSchoolSuggestions(name);
  const [isTyping, setIsTyping] = useState(false);
  const [isLeft, setIsLeft] = useState(false);
  return {
    ...suggestions,
    name,
    isOpen: isTyping && !isLeft && suggestions.schools.length > 0,
    open: () => setIsTyping(true),
    close: () => setIsTyping(false),
    /** Hides the suggestions until the field has the focus again. If they failed to come, that asks anew. */
    onBlur: () => setIsLeft(true),
    onFocus: () => {
      setIsLeft(false);
      if (status === 'error') retry();
    },
  };
}
