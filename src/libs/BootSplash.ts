import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Log} from '@/libs/Log';
import {Timing} from '@/libs/telemetry';
import {bootSplash} from '@/platform/bootSplash';

function hide(): Promise<void> {
    Log.info('[BootSplash] hiding splash screen', false);
    return bootSplash.hide().finally(() => {
        runAfterInteractions(() => Timing.end(CONST.TIMING.SPLASH_SCREEN));
    });
}

/** The picture that the system shows until the app has drawn something. */
export const BootSplash = {
    hide,
    logoSizeRatio: bootSplash.logoSizeRatio || 1,
    navigationBarHeight: bootSplash.navigationBarHeight || 0,
};
