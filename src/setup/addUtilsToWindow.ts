import {Korund} from '@/korund';

declare global {
    interface Window {
        Korund?: typeof Korund;
    }
}

/** For looking into the store from the console of the browser or the debugger. */
export function addUtilsToWindow(): void {
    if (typeof window !== 'undefined') {
        window.Korund = Korund;
    }
}
