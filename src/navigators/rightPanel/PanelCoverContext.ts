import {createContext} from 'react';

/** Whether the panel around a page covers the window. The pages are as wide as the panel then. */
export const PanelCoverContext = createContext(false);
