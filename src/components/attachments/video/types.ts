import type {StyleProp, ViewStyle} from 'react-native';
import type {CONST} from '@/CONST';
import type {VideoStatus, VideoSurfaceProps} from '@/platform/video/types';
import type {ValueOf} from '@/types';

export type ControlsStatus = ValueOf<typeof CONST.VIDEO_PLAYER.CONTROLS_STATUS>;

export type VideoPlayerProps = Pick<VideoSurfaceProps, 'isLooping' | 'resizeMode'> & {
    url: string;
    fileName?: string;
    isAuthTokenRequired?: boolean;
    /** In seconds, where it is known before the file has loaded. */
    videoDuration?: number;
    /** The video starts once it has loaded, and pauses when this turns false. A file of the device waits for a press, except in a message. */
    shouldPlay?: boolean;
    controlsStatus?: ControlsStatus;
    /** Small, inside a message. */
    isPreview?: boolean;
    /** The controls keep clear of the edge at which a phone takes swipes for itself. */
    shouldUseControlsBottomMargin?: boolean;
    style?: StyleProp<ViewStyle>;
    videoControlsStyle?: StyleProp<ViewStyle>;
    onVideoLoaded?: VideoSurfaceProps['onLoad'];
    /** The file can't be played. */
    onVideoFailed?: () => void;
    onPlaybackStatusUpdate?: (status: VideoStatus) => void;
    /** Told at a tap whether the controls show now. */
    onTap?: (areControlsShown: boolean) => void;
    /** Another video has become the current one. */
    onReplaced?: () => void;
};
