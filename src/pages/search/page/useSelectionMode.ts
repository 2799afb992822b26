import {useEffect} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useSearchState} from '@/hooks/search/useSearchContext';
import {turnOffMobileSelectionMode, turnOnMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';

/** Whether a tap on a phone ticks. The mode begins with a long press, and ends with Back or with the action on the ticked rows. */
export function useSelectionMode(): boolean {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isOn = useMobileSelectionMode();
    const isFocused = useIsScreenFocused();
    const isEnded = useSearchState((state) => isSmallScreenWidth && state.shouldTurnOffSelectionMode);
    // Ticks that were set on a wider screen. A wide page never hears of them, and so is not drawn again for the first.
    const hasTicks = useSearchState((state) => isSmallScreenWidth && Object.keys(state.selectedTransactions).length > 0);

    useEffect(() => {
        if (isEnded) {
            turnOffMobileSelectionMode();
        }
    }, [isEnded]);
    useEffect(() => {
        if (hasTicks && isFocused) {
            turnOnMobileSelectionMode();
        }
    }, [hasTicks, isFocused]);
    useEffect(() => turnOffMobileSelectionMode, []);

    return isOn && isSmallScreenWidth;
}
