/*
 * Binds one video surface to the shared playback, volume and full-screen contexts. The surface
 * gives its handle through the ref and then reports status, loading and full-screen changes, which
 * update local state for the caller and shared refs for the other players. Effects follow the
 * handle, the wish to play and the load count: they take over, start, pause and at last release.
 * Play and pause go to whichever player is current, so toggling calls becomeCurrent first.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import type {LoadedVideoStatus, VideoHandle, VideoStatus, VideoSurfaceProps} from '@/platform/video/types';
import {useFullScreenContext, usePlaybackContext, useVideoPopoverMenuContext, useVolumeContext} from './contexts';
import type {VideoPlayerProps} from './types';

/** Ties one player to what all of them share: who is current, the volume, the speed and the full screen. */
export function usePlayer({url, shouldPlay = false, isPreview, onVideoLoaded, onPlaybackStatusUpdate, onReplaced}: VideoPlayerProps) {
    const {currentPlayer, currentVideoPlayerRef, lastPlaceRef, takeOver, release, playVideo, pauseVideo} = usePlaybackContext();
    const {volume, lastNonZeroVolume, updateVolume} = useVolumeContext();
    const {isFullScreenRef, lockWindowDimensions, unlockWindowDimensions} = useFullScreenContext();
    const {currentPlaybackSpeed} = useVideoPopoverMenuContext();
    const windowDimensions = useWindowDimensions();
    const [player, setPlayer] = useState<VideoHandle | null>(null);
    const [status, setStatus] = useState<VideoStatus>({isLoaded: false});
    const [loadCount, setLoadCount] = useState(0);
    const [hasEnded, setHasEnded] = useState(false);
    const previous = useRef<LoadedVideoStatus>(undefined);
    /** Until the file stands where it is to go on, its reports must not change that place. */
    const isPlaced = useRef(false);
    const fillsScreen = useRef(false);
    // Asks the ref, which already holds the new player straight after a takeover, before the next
    // render.
    const isCurrent = () => !!player && currentVideoPlayerRef.current === player;

    const becomeCurrent = () => {
        if (player && !isCurrent()) {
            // The takeover comes first, because updateVolume sends the shared volume to the
            // current player. Speed and volume may both have changed while another player was
            // current.
            takeOver(player);
            player.setStatus({rate: currentPlaybackSpeed});
            updateVolume(volume.get());
        }
    };

    /** The system's own controls change the volume while the video fills the screen. */
    const followVolume = (now: LoadedVideoStatus, before: LoadedVideoStatus) => {
        // The sound was switched on but the volume is still 0, so nothing would be heard; the last
        // audible volume is brought back.
        if (before.isMuted && before.volume === 0 && !now.isMuted && now.volume === 0) {
            updateVolume(lastNonZeroVolume.get());
        } else if (fillsScreen.current && before.volume !== 0 && now.volume === 0 && !now.isMuted) {
            // Goes through updateVolume so that the player is muted too. Other changes are already
            // in the player and are only copied below.
            updateVolume(0);
        } else if (fillsScreen.current) {
            volume.set(now.isMuted ? 0 : now.volume);
        }
    };

    const onStatus = (report: VideoStatus) => {
        if (report.isLoaded) {
            // A paused report leaves hasEnded alone, so the end stays known until the video plays
            // again.
            if (report.didJustFinish || report.isPlaying) {
                setHasEnded(report.didJustFinish && !report.isLooping);
            }
            if (isCurrent() && isPlaced.current && previous.current) {
                followVolume(report, previous.current);
                const {positionMillis, durationMillis} = report;
                // A video at 9000 of 9000 ms is remembered as 0, so that it starts over next time.
                // A duration of 0 is taken as unknown and the position is kept.
                lastPlaceRef.current = {url, positionMillis: durationMillis > 0 && positionMillis >= durationMillis ? 0 : positionMillis};
            }
        }
        previous.current = report.isLoaded ? report : undefined;
        // A report that is not loaded clears the mark, and only onLoad sets it again.
        isPlaced.current = isPlaced.current && report.isLoaded;
        setStatus(report);
        onPlaybackStatusUpdate?.(report);
    };

    const onLoad: VideoSurfaceProps['onLoad'] = (size) => {
        const place = lastPlaceRef.current;
        // The place counts only for the same url; otherwise the spread adds nothing and the file
        // starts where it is.
        player?.setStatus({rate: currentPlaybackSpeed, ...(place?.url === url && {positionMillis: place.positionMillis})});
        isPlaced.current = true;
        setLoadCount((count) => count + 1);
        onVideoLoaded?.(size);
    };

    const onFullScreenChange = (isOn: boolean) => {
        fillsScreen.current = isOn;
        isFullScreenRef.current = isOn;
        if (!isOn) {
            unlockWindowDimensions();
        }
    };

    const followWish = useEffectEvent(() => {
        if (shouldPlay) {
            becomeCurrent();
            // The player becomes current even before its file has loaded, but starts only
            // afterwards, when the new load count runs the effect again.
            if (loadCount > 0 && (isPreview || !isLocalFile(url))) {
                playVideo();
            }
        } else if (isCurrent()) {
            pauseVideo();
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: a file that has loaded anew, as after a lost connection, starts anew
    useEffect(() => followWish(), [player, shouldPlay, loadCount]);

    const isShownAsCurrent = !!player && currentPlayer === player;
    const wasCurrent = useRef(false);
    const tellReplaced = useEffectEvent(() => onReplaced?.());
    useEffect(() => {
        // Told only on the step from current to not current, so the first render stays silent.
        if (wasCurrent.current && !isShownAsCurrent) {
            tellReplaced();
        }
        wasCurrent.current = isShownAsCurrent;
    }, [isShownAsCurrent]);

    // The handle comes as an argument because at cleanup the state may already hold the next one,
    // or null.
    const leave = useEffectEvent((leaving: VideoHandle) => {
        release(leaving);
        // Otherwise the shared full-screen flag and the locked window size would outlive the
        // player.
        if (fillsScreen.current) {
            onFullScreenChange(false);
        }
    });
    useEffect(() => (player ? () => leave(player) : undefined), [player]);

    const isPlaying = status.isLoaded && status.isPlaying;
    return {
        player,
        status,
        isPlaying,
        hasEnded,
        surfaceProps: {ref: setPlayer, onStatus, onLoad, onFullScreenChange},
        becomeCurrent,
        togglePlayCurrentVideo: () => {
            becomeCurrent();
            (isPlaying ? pauseVideo : playVideo)();
        },
        seekPosition: (positionMillis: number) => {
            player?.setStatus({positionMillis});
            // A paused player may not report for a while.
            setStatus((last) => (last.isLoaded ? {...last, positionMillis} : last));
        },
        enterFullScreen: () => {
            becomeCurrent();
            // Before the window has grown.
            lockWindowDimensions(windowDimensions);
            // If full screen is refused, no change back need follow, so the lock is lifted here.
            player?.enterFullScreen().catch(unlockWindowDimensions);
        },
    };
}
