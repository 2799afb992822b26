import {NavigationContext} from '@react-navigation/core';
import {useCallback, useContext, useSyncExternalStore} from 'react';

/** Whether the screen around the component is the one in front. Outside any screen nothing can be in front of it. */
export function useIsScreenFocused(): boolean {
    const navigation = useContext(NavigationContext);

    const subscribe = useCallback(
        (listener: () => void) => {
            const removeFocusListener = navigation?.addListener('focus', listener);
            const removeBlurListener = navigation?.addListener('blur', listener);
            return () => {
                removeFocusListener?.();
                removeBlurListener?.();
            };
        },
        [navigation],
    );
    const getIsFocused = () => navigation?.isFocused() ?? true;

    return useSyncExternalStore(subscribe, getIsFocused, getIsFocused);
}
