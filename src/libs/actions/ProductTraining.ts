import {WRITE_COMMANDS} from '@/COMMANDS';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

/** A hint that was closed stays closed on this device, also when the server doesn't take note. */
export function dismissProductTraining(name: string, isDismissedUsingCloseButton = false): void {
    const dismissedMethod = isDismissedUsingCloseButton ? 'x' : 'click';
    write(
        WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING,
        {name, dismissedMethod},
        {optimisticData: [mergeUpdate(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, {[name]: {timestamp: getDBTime(), dismissedMethod}})]},
    );
}
