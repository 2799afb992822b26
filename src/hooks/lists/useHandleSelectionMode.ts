import {useEffect, useRef} from 'react';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {turnOffMobileSelectionMode, turnOnMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {useMobileSelectionMode} from './useMobileSelectionMode';

/**
 * Ties the selection mode to what is selected on a page. On a phone the first selection turns it on and it stays until the page goes; on
 * wider screens it ends with the selection.
 */
export function useHandleSelectionMode(selectedItems: readonly unknown[]): void {
    const isFocused = useIsScreenFocused();
    const isOn = useMobileSelectionMode();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const hasHadSelection = useRef(false);
    const hasSelection = selectedItems.length > 0;

    useEffect(() => {
        if (!isSmallScreenWidth) {
            if (!hasSelection && isOn) {
                turnOffMobileSelectionMode();
            }
            return;
        }
        if (!isFocused) {
            return;
        }
        if (hasSelection) {
            hasHadSelection.current = true;
            if (!isOn) {
                turnOnMobileSelectionMode();
            }
        } else if (isOn && !hasHadSelection.current) {
            turnOffMobileSelectionMode();
        }
    }, [isOn, isSmallScreenWidth, isFocused, hasSelection]);

    useEffect(() => turnOffMobileSelectionMode, []);
}
