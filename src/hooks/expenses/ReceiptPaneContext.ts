import {createContext} from 'react';

/** The screen shows the receipt in a pane of its own, so the expense's view leaves it out. */
export const ReceiptPaneContext = createContext(false);
