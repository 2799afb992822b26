import {useEffect, useEffectEvent} from 'react';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {navigationRef} from '@/libs/Navigation';
import type {VideoPlayerProps} from './types';
import {VideoPlayer} from './VideoPlayer';
import {getCurrentRouteReportID, isOnAttachmentRoute, normalizeReportID} from './videoRoutes';

type InlineVideoProps = Pick<VideoPlayerProps, 'fileName' | 'isAuthTokenRequired' | 'url' | 'videoDuration'> & {onStop: () => void};

/** Plays in a message, until another video does or the reader goes elsewhere. */
export function InlineVideo({onStop, ...video}: InlineVideoProps) {
    const styles = useThemeStyles();
    const isFocused = useIsScreenFocused();
    const stop = useEffectEvent(onStop);
    useEffect(() => {
        if (!isFocused) {
            stop();
        }
    }, [isFocused]);

    // The side panel is no screen, and so is never left.
    useEffect(() => {
        const findReportID = () => normalizeReportID(getCurrentRouteReportID(video.url));
        const startedUnder = findReportID();
        return navigationRef.addListener('state', () => {
            if (isOnAttachmentRoute() || findReportID() !== startedUnder) {
                stop();
            }
        });
    }, [video.url]);

    return <VideoPlayer {...video} isPreview shouldPlay shouldUseControlsBottomMargin={false} style={styles.videoBackground} onReplaced={onStop} />;
}
