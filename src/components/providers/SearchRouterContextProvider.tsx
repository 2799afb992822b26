/*
 * Holds whether the search router is displayed and shares that with the functions that change it.
 */
import {type ReactNode, useState} from 'react';
import {SearchRouterContext} from '@/hooks/search/useSearchRouterContext';

export function SearchRouterContextProvider({children}: {children: ReactNode}) {
    const [isSearchRouterDisplayed, setIsDisplayed] = useState(false);
    // Created once, so the functions keep their identity. Toggling starts from the latest state,
    // even twice in one batch.
    const [actions] = useState(() => ({
        openSearchRouter: () => setIsDisplayed(true),
        closeSearchRouter: () => setIsDisplayed(false),
        toggleSearch: () => setIsDisplayed((isDisplayed) => !isDisplayed),
    }));
    return <SearchRouterContext value={{...actions, isSearchRouterDisplayed}}>{children}</SearchRouterContext>;
}
