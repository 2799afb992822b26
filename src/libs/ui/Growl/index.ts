import {CONST} from '@/CONST';

export type GrowlType = typeof CONST.GROWL.SUCCESS | typeof CONST.GROWL.ERROR | typeof CONST.GROWL.WARNING;

export type GrowlHandle = {
    /** @param duration milliseconds that the toast stays */
    show: (bodyText: string, type: GrowlType, duration: number) => void;
};

/** The mounted toast. */
export const growlRef: {current: GrowlHandle | null} = {current: null};

let resolveIsReady = () => {};
const isReady = new Promise<void>((resolve) => {
    resolveIsReady = resolve;
});

/** The toast is there: from now on messages show, and first those that have waited. */
export function setIsReady(): void {
    resolveIsReady();
}

function show(bodyText: string, type: GrowlType, duration: number = CONST.GROWL.DURATION): void {
    isReady.then(() => growlRef.current?.show(bodyText, type, duration));
}

/** Short messages that drop in over whatever is on screen, raised from anywhere. */
export const Growl = {
    show,
    error: (bodyText: string, duration?: number): void => show(bodyText, CONST.GROWL.ERROR, duration),
    success: (bodyText: string, duration?: number): void => show(bodyText, CONST.GROWL.SUCCESS, duration),
};
