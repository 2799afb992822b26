import type {ComponentRef} from 'react';
import type {View} from 'react-native';

/** Sharp enough for a slide or for print. */
const SCALE = 3;
const KEPT_MS = 60_000;

/** Saves what a view shows as a PNG file, and gives its address. */
export async function captureView(view: ComponentRef<typeof View>): Promise<string> {
    if (!(view instanceof HTMLElement)) {
        throw new Error('The view is not on the page.');
    }
    const {domToBlob} = await import('modern-screenshot');
    const address = URL.createObjectURL(await domToBlob(view, {type: 'image/png', scale: SCALE}));
    setTimeout(() => URL.revokeObjectURL(address), KEPT_MS);
    return address;
}
