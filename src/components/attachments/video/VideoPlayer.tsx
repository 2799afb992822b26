import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useFileLoading} from '@/hooks/attachments/useFileLoading';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import {useComputed} from '@/hooks/store/useComputed';
import {addEncryptedAuthTokenToURL} from '@/libs/actions/Link';
import {getFileName, isLocalFile} from '@/libs/ui/fileAddresses';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {VideoSurface} from '@/platform/video';
import {useFullScreenContext, useVideoPopoverMenuContext} from './contexts';
import {useAttention} from './controls/useAttention';
import {useControlsFade} from './controls/useControlsFade';
import {VideoPlayerControls} from './controls/VideoPlayerControls';
import {VideoPopoverMenu} from './controls/VideoPopoverMenu';
import type {VideoPlayerProps} from './types';
import {usePlayer} from './usePlayer';
import {AttachmentOfflineIndicator, VideoErrorIndicator} from './VideoIndicators';

const {CONTROLS_POSITION, CONTROLS_STATUS} = CONST.VIDEO_PLAYER;
const NOT_RECORDED = {fsClass: CONST.FULLSTORY.CLASS.EXCLUDE, nativeID: '__FS_NATIVEID'};
/** In a narrower player the buttons leave no room for the time. */
const WIDTH_WITH_TIME = 230;

/** A video with the app's own controls. It fills the box that `style` gives it. */
export function VideoPlayer(props: VideoPlayerProps) {
    const {url, fileName = getFileName(url), isAuthTokenRequired = false, isPreview = false, videoDuration, onTap} = props;
    const {controlsStatus: givenStatus = CONTROLS_STATUS.SHOW, shouldUseControlsBottomMargin = true} = props;
    const styles = useThemeStyles();
    const {isFullScreenRef} = useFullScreenContext();
    const {videoPopoverMenuPlayerRef, setSource} = useVideoPopoverMenuContext();
    const {player, status, isPlaying, hasEnded, surfaceProps, becomeCurrent, ...operations} = usePlayer(props);
    const {hasFailed, isOffline, fail} = useFileLoading(url, isAuthTokenRequired);
    const address = useComputed(() => (isAuthTokenRequired ? addEncryptedAuthTokenToURL(url) : url), [url, isAuthTokenRequired]);
    const [width, setWidth] = useState(0);
    const [menu, setMenu] = useState<{isOpen: boolean; anchor: AnchorPosition}>();
    const {hasAttention, attentionProps} = useAttention();
    const {areControlsShown, showControls, fadeStyle} = useControlsFade(!isPlaying || hasAttention || !!menu?.isOpen);

    const isOutOfReach = isOffline && !isLocalFile(url) && !status.isLoaded;
    const hasError = hasFailed && !isOutOfReach;
    const controlsStatus = hasEnded ? CONTROLS_STATUS.SHOW : givenStatus;

    const press = () => {
        if (isFullScreenRef.current || !status.isLoaded) {
            return;
        }
        if (canUseTouchScreen() && isPlaying) {
            showControls(!areControlsShown);
            onTap?.(!areControlsShown);
        } else {
            operations.togglePlayCurrentVideo();
        }
    };
    const showPopoverMenu = (anchor: AnchorPosition) => {
        videoPopoverMenuPlayerRef.current = player;
        setSource({url, fileName, isAuthTokenRequired});
        setMenu({isOpen: true, anchor});
    };

    return (
        <View {...attentionProps} style={[styles.w100, styles.h100, props.style]} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
            <View {...NOT_RECORDED} style={styles.flex1}>
                <VideoSurface
                    {...surfaceProps}
                    // With its address back, after the connection or a new sign-in, the file is tried again.
                    url={isOutOfReach || hasFailed ? '' : address}
                    name={fileName}
                    isLooping={props.isLooping}
                    resizeMode={props.resizeMode}
                    testID={CONST.VIDEO_PLAYER_TEST_ID}
                    onError={() => {
                        fail();
                        props.onVideoFailed?.();
                    }}
                />
            </View>
            <PressableWithoutFeedback
                accessible={false}
                tabIndex={-1}
                sentryLabel={CONST.SENTRY_LABEL.VIDEO_PLAYER.VIDEO}
                style={StyleSheet.absoluteFill}
                onPress={press}
            />
            {hasError && <VideoErrorIndicator isPreview={isPreview} />}
            {isOutOfReach && <AttachmentOfflineIndicator isPreview={isPreview} />}
            {!hasError && !isOutOfReach && (!status.isLoaded || status.isBuffering) && (
                <FullScreenLoadingIndicator shouldUseGoBackButton={false} style={[styles.opacity1, styles.bgTransparent, styles.pointerEventsNone]} />
            )}
            {status.isLoaded && controlsStatus !== CONTROLS_STATUS.HIDE && (
                <View style={[StyleSheet.absoluteFill, styles.pointerEventsBoxNone]} onPointerDown={becomeCurrent} onFocus={becomeCurrent}>
                    <VideoPlayerControls
                        {...operations}
                        duration={status.durationMillis || (videoDuration || 0) * 1000}
                        position={status.positionMillis}
                        isPlaying={isPlaying}
                        small={isPreview}
                        shouldShowTime={width >= WIDTH_WITH_TIME}
                        controlsStatus={controlsStatus}
                        style={[
                            {bottom: shouldUseControlsBottomMargin ? CONTROLS_POSITION.NATIVE : CONTROLS_POSITION.NORMAL},
                            props.videoControlsStyle,
                            !areControlsShown && styles.pointerEventsNone,
                            fadeStyle,
                        ]}
                        showPopoverMenu={showPopoverMenu}
                    />
                </View>
            )}
            {!!menu && <VideoPopoverMenu isPopoverVisible={menu.isOpen} anchorPosition={menu.anchor} hidePopover={() => setMenu({...menu, isOpen: false})} />}
        </View>
    );
}
