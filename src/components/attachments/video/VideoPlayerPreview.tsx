import {useState} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {isLength} from '../thumbnails/useThumbnailDimensions';
import {IconButton} from './controls/IconButton';
import {formatDuration} from './formatDuration';
import {VideoPlayerThumbnail, type VideoPlayerThumbnailProps} from './VideoPlayerThumbnail';

const ICONS = ['Expand'] as const;

const inlineVideo = createLateModule(() => import('./InlineVideo'));

type VideoPlayerPreviewProps = Omit<VideoPlayerThumbnailProps, 'isLoading'> & {
    /** Absent where there is no viewer. */
    onShowModalPress: (() => void) | undefined;
    onLongPress: (event?: GestureResponderEvent) => void;
};

/** A video in a message. Its poster plays it in place, and the button in the corner opens the viewer. */
export function VideoPlayerPreview({onShowModalPress, onLongPress, ...poster}: VideoPlayerPreviewProps) {
    const {videoUrl, videoDuration, isAuthTokenRequired, isDeleted} = poster;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const [isStarted, setIsStarted] = useState(false);
    const InlineVideo = useLateModule(inlineVideo, isStarted)?.InlineVideo;
    const name = poster.fileName || translate('common.attachment');
    const canPlay = !!videoUrl && !isDeleted;
    const isPlayerShown = canPlay && isStarted && !!InlineVideo;
    const length = isLength(videoDuration) ? `, ${formatDuration(videoDuration)}` : '';

    return (
        <View style={styles.webViewStyles.media}>
            {/* It stays beneath the player, which so has its size. */}
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={canPlay && !isPlayerShown ? `${translate('videoPlayer.play')}: ${name}${length}` : undefined}
                interactive={canPlay && !isPlayerShown}
                style={styles.videoFrame}
                // A second press gives up the wait for a player that can't be fetched.
                onPress={canPlay ? () => setIsStarted(!isStarted) : undefined}
                onLongPress={onLongPress}
                shouldUseHapticsOnLongPress
            >
                <VideoPlayerThumbnail {...poster} fileName={name} isLoading={isStarted && !InlineVideo} />
            </PressableWithoutFeedback>
            {isPlayerShown && (
                <View style={[StyleSheet.absoluteFill, styles.videoFrame, styles.overflowHidden]}>
                    <InlineVideo
                        url={videoUrl}
                        fileName={name}
                        isAuthTokenRequired={isAuthTokenRequired}
                        videoDuration={videoDuration}
                        onStop={() => setIsStarted(false)}
                    />
                </View>
            )}
            {canPlay && !!onShowModalPress && (
                <View style={styles.videoExpandButton}>
                    <IconButton
                        small
                        src={icons.Expand}
                        tooltipText={translate('videoPlayer.expand')}
                        accessibilityLabel={`${translate('accessibilityHints.viewAttachment')}: ${name}`}
                        onPress={onShowModalPress}
                    />
                </View>
            )}
        </View>
    );
}
