import {createContext, useContext} from 'react';

/** Provided by the root's `ActiveElementRoleProvider`. */
export const ActiveElementRoleContext = createContext<string | undefined>(undefined);

/** The accessibility role of the element that has the keyboard, or nothing. */
export function useActiveElementRole(): string | undefined {
    return useContext(ActiveElementRoleContext);
}
