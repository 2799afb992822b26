import {createContext} from 'react';

/** Whether a component stands in a dialog, whose main button hears the Enter key. The modals provide it. */
export const DialogContext = createContext(false);
