import {useEffect, useState} from 'react';
import {findOpener, isFocusNowhere, promiseFocus} from '@/libs/ui/promisedFocus';

/** Gives the focus back to what opened a panel, a dialog or a viewer when it closes, so that one goes on with the keyboard where one was. */
export function useReturnFocus(): void {
    const [opener] = useState(findOpener);
    useEffect(() => {
        if (!opener) {
            return;
        }
        const takeBack = promiseFocus(opener);
        return () => {
            // The page beneath can take the focus again once the panel has gone
            requestAnimationFrame(() => {
                takeBack();
                if (opener.isConnected && isFocusNowhere()) {
                    opener.focus({preventScroll: true});
                }
            });
        };
    }, [opener]);
}
