import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** The mode in which the rows of a phone's lists have boxes to tick. */
export function turnOnMobileSelectionMode(): void {
    Korund.set(KORUNDKEYS.MOBILE_SELECTION_MODE, true);
}

export function turnOffMobileSelectionMode(): void {
    Korund.set(KORUNDKEYS.MOBILE_SELECTION_MODE, false);
}
