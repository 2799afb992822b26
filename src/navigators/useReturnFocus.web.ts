import {useEffect, useState} from 'react';
import {promiseFocus} from '@/libs/ui/promisedFocus';

const isNowhere = (element: Element | null) => !element || element === document.body;

/** Gives the focus back to what opened a panel or dialog when it closes, so that one goes on with the keyboard where one was. */
export function useReturnFocus(): void {
    const [opener] = useState(() => document.activeElement);
    useEffect(() => {
        if (!(opener instanceof HTMLElement) || isNowhere(opener)) {
            return;
        }
        const takeBack = promiseFocus(opener);
        return () => {
            // The page beneath can take the focus again once the panel has gone
            requestAnimationFrame(() => {
                takeBack();
                if (opener.isConnected && isNowhere(document.activeElement)) {
                    opener.focus({preventScroll: true});
                }
            });
        };
    }, [opener]);
}
