/*
 * Tells whether the location permission may be asked for, judged by the stored date of the last
 * prompt.
 */
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getDifferenceInDaysFromNow, isValidDateString} from '@/libs/text/DateUtils';

export function useIOUUtils() {
    // With nothing stored the flow may start. A stored text that is no valid date blocks it, and
    // so does an age of exactly the threshold.
    const [lastPrompt] = useKorundWithSnapshot(KORUNDKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT);
    /** Who has said no is left alone for some days. */
    const shouldStartLocationPermissionFlow = (): boolean =>
        !lastPrompt ||
        (isValidDateString(lastPrompt) && getDifferenceInDaysFromNow(new Date(lastPrompt)) > CONST.IOU.LOCATION_PERMISSION_PROMPT_THRESHOLD_DAYS);
    return {shouldStartLocationPermissionFlow};
}
