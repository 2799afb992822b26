/*
 * Turns touches, keys and screen reader steps from DragArea into positions in the video and draws
 * how much has played. A drag asks whether the video plays, pauses it, seeks with each move and at
 * the end starts it again if it was playing.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {clamp} from '@/common/NumberUtils';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePlaybackContext} from '../contexts';
import {formatDuration} from '../formatDuration';
import {DragArea} from './DragArea';

/**
 * The longest step. Short videos move by a quarter of their length instead: one of 12 seconds
 * steps by 3.
 */
const STEP_MS = 5000;

/**
 * In percent: 15000 of 60000 gives 25. An unknown duration of 0 gives 0 rather than a division by
 * zero.
 */
export function getProgress(position: number, duration: number): number {
    return duration > 0 ? clamp((position / duration) * 100, 0, 100) : 0;
}

/** Times are in milliseconds. */
type ProgressBarProps = {duration: number; position: number; seekPosition: (position: number) => void};

/** A video that plays is held while the bar is dragged, and goes on afterwards. */
export function ProgressBar({duration, position, seekPosition}: ProgressBarProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {checkIfVideoIsPlaying, pauseVideo, playVideo} = usePlaybackContext();
    // Set only during a drag. The bar then follows the finger and not the reported position, which
    // may lag behind the seeking.
    const [dragged, setDragged] = useState<number>();
    const drag = useRef<{wasPlaying: Promise<boolean>; share: number}>(undefined);
    const progress = getProgress(dragged ?? position, duration);

    // The question has to come before the pause, or the answer would be that nothing plays. With
    // no current player the promise stays open and nothing is started later.
    const begin = () => {
        drag.current = {wasPlaying: new Promise(checkIfVideoIsPlaying), share: 0};
        pauseVideo();
    };
    const move = (share: number) => {
        drag.current = drag.current && {...drag.current, share};
        setDragged(share * duration);
        seekPosition(share * duration);
    };
    // May find no drag begun; then wasPlaying is undefined and only the state is cleared.
    const end = () => {
        const {wasPlaying, share = 0} = drag.current ?? {};
        drag.current = undefined;
        setDragged(undefined);
        // A tap may be over before the player has answered. From the very end the video would begin anew.
        wasPlaying?.then((isSo) => isSo && share < 1 && playVideo());
    };

    return (
        <DragArea
            label={translate('videoPlayer.progress')}
            percentage={progress}
            valueText={translate('videoPlayer.position', {position: formatDuration(Math.floor(position / 1000)), duration: formatDuration(duration / 1000)})}
            style={[styles.videoProgressArea, styles.cursorPointer]}
            onBegin={begin}
            onMove={move}
            onEnd={end}
            onStep={(direction) => seekPosition(clamp(position + direction * Math.min(STEP_MS, duration / 4), 0, duration))}
        >
            <View style={styles.videoProgressTrack}>
                <View style={[styles.videoProgressFill, {width: `${progress}%`}]} />
            </View>
        </DragArea>
    );
}
