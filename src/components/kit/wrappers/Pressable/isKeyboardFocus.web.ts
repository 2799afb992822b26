import type {FocusEvent} from 'react';

/** A click focuses a control too, but only people at the keyboard need to see where they are. */
export const isKeyboardFocus = ({target}: FocusEvent): boolean => target instanceof Element && target.matches(':focus-visible');
