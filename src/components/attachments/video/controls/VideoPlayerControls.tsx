/*
 * Lays out the controls over a video: play, time, volume, full screen and menu in a row, with the
 * progress bar beneath. It keeps no playback state of its own; position and playing state come in
 * as props, and presses go back out through callbacks. Volume is the exception, as VolumeButton
 * takes it from its context. In the volume-only status that button is all there is.
 */
import {type ComponentProps, useRef} from 'react';
import {type PressableInstance, View} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import {LedgerraIcons} from '@/styles';
import {formatDuration} from '../formatDuration';
import type {ControlsStatus} from '../types';
import {IconButton} from './IconButton';
import {ProgressBar} from './ProgressBar';
import {VolumeButton} from './VolumeButton';

const ICONS = ['Play', 'Pause', 'Fullscreen'] as const;

type VideoPlayerControlsProps = {
    /** In milliseconds, as the position. */
    duration: number;
    position: number;
    /**
     * Picks the icon and its tooltip together. A press only calls the toggle, so the button
     * changes when the owner passes a new value.
     */
    isPlaying: boolean;
    small: boolean;
    /**
     * When false the text element stays in the row, but empty.
     */
    shouldShowTime: boolean;
    /**
     * Only the volume-only value is told apart here; any other gives the full bar.
     */
    controlsStatus: ControlsStatus;
    style: ComponentProps<typeof Animated.View>['style'];
    togglePlayCurrentVideo: () => void;
    seekPosition: (position: number) => void;
    enterFullScreen: () => void;
    /**
     * Gets the top right corner of the menu button in window coordinates: a button at x 300 and y
     * 500 that is 40 wide gives horizontal 340 and vertical 500. VideoPopoverMenu aligns its right
     * and bottom edges to that point.
     */
    showPopoverMenu: (anchor: AnchorPosition) => void;
};

export function VideoPlayerControls(props: VideoPlayerControlsProps) {
    const {duration, position, isPlaying, small, shouldShowTime, controlsStatus, style} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The names are a constant outside the component, so the hook sees the same list on each
    // render.
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const menuButton = useRef<PressableInstance>(null);
    const isVolumeOnly = controlsStatus === CONST.VIDEO_PLAYER.CONTROLS_STATUS.VOLUME_ONLY;
    // With a duration of 0 the total is not shown: the text holds the elapsed time alone, and the
    // progress bar is left out.
    const total = formatDuration(duration / 1000);
    // Part seconds are cut off, so 9900 ms counts as 9 seconds. The total is not cut, so at the
    // end its own text is used again, and both sides read the same whatever formatDuration does
    // with the fraction.
    const elapsed = duration > 0 && position >= duration ? total : formatDuration(Math.floor(position / 1000));
    // From the button and not from the press, which has no place when it was a key.
    const openMenu = () => menuButton.current?.measureInWindow((x, y, width) => props.showPopoverMenu({horizontal: x + width, vertical: y}));

    return (
        <Animated.View style={[styles.videoControls, isVolumeOnly ? styles.alignItemsEnd : styles.videoControlsBar, style]}>
            <GestureHandlerRootView style={isVolumeOnly ? styles.videoControlsBar : styles.w100}>
                {isVolumeOnly ? (
                    <VolumeButton small={small} />
                ) : (
                    <>
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.zIndex10]}>
                            <IconButton
                                src={isPlaying ? icons.Pause : icons.Play}
                                tooltipText={translate(isPlaying ? 'videoPlayer.pause' : 'videoPlayer.play')}
                                small={small}
                                onPress={props.togglePlayCurrentVideo}
                            />
                            <Text aria-hidden numberOfLines={1} style={[styles.textLabel, styles.textTabular, styles.videoTime]}>
                                {shouldShowTime && (duration > 0 ? `${elapsed} / ${total}` : elapsed)}
                            </Text>
                            <VolumeButton small={small} />
                            <IconButton
                                src={icons.Fullscreen}
                                tooltipText={translate('videoPlayer.fullscreen')}
                                small={small}
                                onPress={props.enterFullScreen}
                            />
                            <IconButton
                                ref={menuButton}
                                src={LedgerraIcons.ThreeDots}
                                tooltipText={translate('common.more')}
                                small={small}
                                onPress={openMenu}
                            />
                        </View>
                        {duration > 0 && <ProgressBar duration={duration} position={position} seekPosition={props.seekPosition} />}
                    </>
                )}
            </GestureHandlerRootView>
        </Animated.View>
    );
}
