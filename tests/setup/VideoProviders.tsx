/*
 * Nests the children in the four contexts of the video player, playback outermost and popover menu
 * innermost. A provider can read only from those around it, so the order matters if one uses
 * another.
 */
import type {ReactNode} from 'react';
import {
    FullScreenContextProvider,
    PlaybackContextProvider,
    VideoPopoverMenuContextProvider,
    VolumeContextProvider,
} from '@/components/attachments/video/contexts';

/** What a video player needs around it outside the app. */
export function VideoProviders({children}: {children: ReactNode}) {
    return (
        <PlaybackContextProvider>
            <FullScreenContextProvider>
                <VolumeContextProvider>
                    <VideoPopoverMenuContextProvider>{children}</VideoPopoverMenuContextProvider>
                </VolumeContextProvider>
            </FullScreenContextProvider>
        </PlaybackContextProvider>
    );
}
