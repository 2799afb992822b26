import {useEffect, useState} from 'react';

/** Gives the focus back to what opened a panel or dialog when it closes, so that one goes on with the keyboard where one was. */
export function useReturnFocus(): void {
    const [opener] = useState(() => document.activeElement);
    useEffect(
        () => () => {
            // The page beneath can take the focus again once the panel has gone
            requestAnimationFrame(() => {
                if (opener instanceof HTMLElement && opener.isConnected && (!document.activeElement || document.activeElement === document.body)) {
                    opener.focus({preventScroll: true});
                }
            });
        },
        [opener],
    );
}
