import {useEffect, useState} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';

/** Whether the rows of the phone's lists have boxes to tick. A page never opens in this mode, so call it in the page and not in its rows. */
export function useMobileSelectionMode(): boolean {
    const [isOn = false] = useKorundWithSnapshot(KORUNDKEYS.MOBILE_SELECTION_MODE);
    const [isLeftOver, setIsLeftOver] = useState(isOn);
    if (isLeftOver && !isOn) {
        setIsLeftOver(false);
    }

    useEffect(() => {
        if (isLeftOver) {
            turnOffMobileSelectionMode();
        }
    }, [isLeftOver]);

    return isOn && !isLeftOver;
}
