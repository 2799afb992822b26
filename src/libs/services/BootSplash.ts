import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Log} from '@/libs/base/Log';
import {Timing} from '@/libs/services/telemetry';
import {bootSplash} from '@/platform/bootSplash';

function hide(): Promise<void> {
    Log.info('[BootSplash] hiding splash screen', false);
    return bootSplash.hide().finally(() => {
        runAfterInteractions(() => Timing.end(CONST.TIMING.SPLASH_SCREEN));
    });
}

const holds = new Set<Promise<void>>();

/** Keeps the picture up for a first page that is still on its way. Returns what lets it go. */
function hold(): () => void {
    let release = () => {};
    const held = new Promise<void>((resolve) => {
        release = resolve;
    });
    holds.add(held);
    return () => {
        holds.delete(held);
        release();
    };
}

let noteFirstPage = () => {};
const firstPage = new Promise<void>((resolve) => {
    noteFirstPage = resolve;
});

/** Resolves in the turn in which the first page is drawn, so a browser shows the page as soon as it can. */
async function waitForFirstPage(): Promise<void> {
    await firstPage;
    while (holds.size > 0) {
        await Promise.all(holds);
    }
}

/** The picture that the system shows until the app has drawn something. */
export const BootSplash = {
    hide,
    hold,
    noteFirstPage,
    waitForFirstPage,
    logoSizeRatio: bootSplash.logoSizeRatio || 1,
    navigationBarHeight: bootSplash.navigationBarHeight || 0,
};
