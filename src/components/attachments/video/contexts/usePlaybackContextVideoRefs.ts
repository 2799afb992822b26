import {useEffect, useState} from 'react';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {VideoHandle, VideoStatusRequest} from '@/platform/video/types';
import {Visibility} from '@/platform/visibility';

function createVideoRefs(resetCallback: () => void) {
    const ref: {current: VideoHandle | null} = {current: null};
    let lastStart: Promise<void> | undefined;
    let isPlayPending = false;
    /** Reading the status takes a moment. A start that another wish has overtaken by then is dropped. */
    let wishCount = 0;

    const halt = (player: VideoHandle | null, request?: VideoStatusRequest) => player?.setStatus({shouldPlay: false, ...request}).catch(() => {});
    const dropStart = () => {
        isPlayPending = false;
        wishCount += 1;
    };

    const play = () => {
        dropStart();
        const [player, wish] = [ref.current, wishCount];
        if (!Visibility.isVisible()) {
            isPlayPending = true;
            return;
        }
        lastStart = player
            ?.getStatus()
            .then((status) => {
                const isAtEnd = status.isLoaded && status.durationMillis > 0 && status.positionMillis >= status.durationMillis;
                return wish === wishCount ? player.setStatus({shouldPlay: true, ...(isAtEnd && {positionMillis: 0})}) : undefined;
            })
            .catch(() => {});
    };

    return {
        ref,
        play,
        pause: () => {
            dropStart();
            halt(ref.current);
        },
        isPlaying: (callback: (isPlaying: boolean) => void) => void ref.current?.getStatus().then((status) => callback(status.isLoaded && status.isPlaying)),
        /** The one before it is paused, so only one ever plays. */
        updateRef: (player: VideoHandle) => {
            if (player !== ref.current) {
                dropStart();
                halt(ref.current);
                ref.current = player;
            }
        },
        resetPlayerData: async () => {
            const player = ref.current;
            dropStart();
            // Forgotten first: while this one is waited for, the next may have come.
            ref.current = null;
            resetCallback();
            await lastStart;
            await halt(player, {positionMillis: 0});
            await player?.unload().catch(() => {});
        },
        playIfPending: () => {
            if (isPlayPending) {
                play();
            }
        },
    };
}

/** The current player, and what can be done with it. A start in the background waits until the app is seen again. */
export function usePlaybackContextVideoRefs(resetCallback: () => void) {
    const onReset = useStableCallback(resetCallback);
    const [videoRefs] = useState(() => createVideoRefs(onReset));
    useEffect(() => Visibility.onVisibilityChange(videoRefs.playIfPending), [videoRefs]);
    return videoRefs;
}
