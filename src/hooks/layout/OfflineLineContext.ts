import {createContext} from 'react';

/** A page that says in full that there is no connection takes away the screen's own line about it. */
export const OfflineLineContext = createContext<(isShown: boolean) => void>(() => {});
