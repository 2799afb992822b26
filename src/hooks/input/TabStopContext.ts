import {createContext} from 'react';

/** False around controls that the Tab key passes by, whatever they say themselves, such as those of a message that doesn't have the focus. */
export const TabStopContext = createContext(true);
