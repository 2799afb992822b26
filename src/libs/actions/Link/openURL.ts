import {Log} from '@/libs/base/Log';
import {openOutside, openTab} from '@/platform/outsideLinks';

/** Opens an address outside the app as soon as the promise has settled. A function makes the address of what the promise gave. */
export async function asyncOpenURL<Value>(promise: Promise<Value>, url: string | ((value: Value) => string) | undefined): Promise<void> {
    if (!url) {
        return;
    }
    try {
        if (typeof url === 'string') {
            await promise;
            openOutside(url);
        } else {
            await openTab(promise.then(url));
        }
    } catch (error) {
        Log.warn('[asyncOpenURL] error occurred while opening URL', {url: typeof url === 'string' ? url : undefined, error});
    }
}

/** Opens an address in the browser. */
export function openExternalLink(url: string): void {
    asyncOpenURL(Promise.resolve(), url);
}
