import type {ComponentRef} from 'react';
import type {View} from 'react-native';
import {createFileAddress} from '@/platform/localFiles';
import type {SavedPicture} from '@/platform/pictures';

/** Sharp enough for a slide or for print. */
const SCALE = 3;
const KEPT_MS = 60_000;

const type = 'image/png';

async function draw(view: ComponentRef<typeof View>): Promise<Blob> {
    if (!(view instanceof HTMLElement)) {
        throw new Error('The view is not on the page.');
    }
    const {domToBlob} = await import('modern-screenshot');
    return domToBlob(view, {type, scale: SCALE});
}

/** Saves what a view shows as a PNG file, and gives its address. */
export async function captureView(view: ComponentRef<typeof View>): Promise<string> {
    const address = URL.createObjectURL(await draw(view));
    setTimeout(() => URL.revokeObjectURL(address), KEPT_MS);
    return address;
}

/** A picture of what a view shows, as a file that can be sent. It lasts as long as the page. */
export async function captureFile(view: ComponentRef<typeof View>, name: string): Promise<Pick<SavedPicture, 'uri' | 'name' | 'type'>> {
    return {uri: createFileAddress(await draw(view)), name, type};
}
