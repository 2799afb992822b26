import type {ComponentRef} from 'react';
import type {View} from 'react-native';
import type {SavedPicture} from '@/platform/pictures';

/** Saves what a view shows as a PNG file, and gives its address. The view must not be `collapsable`. */
export async function captureView(view: ComponentRef<typeof View>): Promise<string> {
    const {captureRef} = await import('react-native-view-shot');
    const path = await captureRef(view, {format: 'png', result: 'tmpfile'});
    // iOS gives a bare path.
    return path.startsWith('file:') ? path : `file://${path}`;
}

/** A picture of what a view shows, as a file that can be sent. */
export async function captureFile(view: ComponentRef<typeof View>, name: string): Promise<Pick<SavedPicture, 'uri' | 'name' | 'type'>> {
    return {uri: await captureView(view), name, type: 'image/png'};
}
