import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';
import {useIsScreenFocused} from './useIsScreenFocused';

/** Answers the device's back button while the screen is in front. True says that nothing else should happen. */
export function useHandleBackButton(onBackPress: () => boolean): void {
    const isFocused = useIsScreenFocused();
    const handleBackPress = useEffectEvent(onBackPress);
    useEffect(() => {
        if (!isFocused) {
            return;
        }
        const subscription = BackHandler.addEventListener('hardwareBackPress', () => handleBackPress());
        return () => subscription.remove();
    }, [isFocused]);
}
