import {useEffect, useRef} from 'react';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';

/** Ends the selection mode when nothing is left that could be selected. */
export function useAutoTurnSelectionModeOffWhenHasNoActiveOption(options: readonly {isDisabled?: boolean}[]): void {
    const hasActiveOption = options.some(({isDisabled}) => !isDisabled);
    const hadActiveOption = useRef(hasActiveOption);

    useEffect(() => {
        if (hadActiveOption.current && !hasActiveOption) {
            turnOffMobileSelectionMode();
        }
        hadActiveOption.current = hasActiveOption;
    }, [hasActiveOption]);
}
