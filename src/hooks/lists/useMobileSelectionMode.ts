import {useEffect, useState} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';

const READ_OPTIONS = {initWithStoredValues: false, canBeMissing: true};

/** Whether the rows of the phone's lists have boxes to tick. A page never opens in this mode. */
export function useMobileSelectionMode(): boolean {
    const [isOn] = useKorundWithSnapshot(KORUNDKEYS.MOBILE_SELECTION_MODE, READ_OPTIONS);
    const [wasOnAtFirst] = useState(!!isOn);

    useEffect(() => {
        if (wasOnAtFirst) {
            turnOffMobileSelectionMode();
        }
    }, [wasOnAtFirst]);

    return !!isOn;
}
