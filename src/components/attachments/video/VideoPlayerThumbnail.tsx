/*
 * Draws the poster of a video inside a ThumbnailImage frame that gets its size from the video's
 * own dimensions. A given thumbnail address goes straight to that frame; only without one is a
 * VideoStill laid in it, from an address worked out here. An overlay across the whole frame
 * centres the play button, or a spinner while loading, and holds the length when there is a usable
 * one.
 */
import {StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {ActivityIndicator} from '@/components/kit/status/ActivityIndicator';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import {VideoStill} from '@/platform/video/VideoStill';
import type {ImageSize} from '../thumbnails/ImageWithSizeCalculation';
import {ThumbnailImage} from '../thumbnails/ThumbnailImage';
import {isLength} from '../thumbnails/useThumbnailDimensions';
import {formatDuration} from './formatDuration';

/**
 * Built once outside the component, so each render hands ThumbnailImage the same object.
 */
const MIN_SIZE = {width: CONST.VIDEO_PLAYER.MIN_WIDTH, height: CONST.VIDEO_PLAYER.MIN_HEIGHT};

export type VideoPlayerThumbnailProps = {
    videoUrl: string | undefined;
    fileName: string;
    thumbnailUrl: string | undefined;
    isAuthTokenRequired: boolean;
    videoDimensions: ImageSize;
    /** In seconds. */
    videoDuration: number;
    /**
     * Takes away the play button and the spinner; the length does not depend on it and may still
     * show.
     */
    isDeleted: boolean;
    isLoading?: boolean;
};

/** The poster of a video, with its length. Without a poster the first picture shows, unless it would have to come from a stranger's server. */
export function VideoPlayerThumbnail({
    videoUrl = '',
    fileName,
    thumbnailUrl,
    isAuthTokenRequired,
    videoDimensions,
    videoDuration,
    isDeleted,
    isLoading,
}: VideoPlayerThumbnailProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const stillURL = useComputed(() => {
        const address = isAuthTokenRequired ? addEncryptedAuthTokenToURL(videoUrl) : videoUrl;
        // The two addresses differ only when the token step has changed one, so a protected video
        // passes with its token and a local file passes as it is. A remote address that needs no
        // token gives undefined, and then no VideoStill is mounted and nothing is fetched from
        // there.
        return address !== videoUrl || isLocalFile(videoUrl) ? address : undefined;
    }, [videoUrl, isAuthTokenRequired]);

    return (
        <ThumbnailImage
            previewSourceURL={thumbnailUrl}
            altText={fileName}
            isAuthTokenRequired={isAuthTokenRequired}
            imageWidth={videoDimensions.width}
            imageHeight={videoDimensions.height}
            isDeleted={isDeleted}
            minSize={MIN_SIZE}
        >
            {!thumbnailUrl && !!stillURL && <VideoStill url={stillURL} />}
            <View aria-hidden style={[StyleSheet.absoluteFill, styles.alignItemsCenter, styles.justifyContentCenter]}>
                {!isDeleted && (
                    <View style={styles.videoThumbnailPlayButton}>
                        {isLoading ? <ActivityIndicator size="small" color={theme.textLight} /> : <Icon src="Play" fill={theme.textLight} medium />}
                    </View>
                )}
                {isLength(videoDuration) && <Text style={[styles.textMicroBold, styles.videoThumbnailDuration]}>{formatDuration(videoDuration)}</Text>}
            </View>
        </ThumbnailImage>
    );
}
