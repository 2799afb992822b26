import {createContext, type ReactNode, type RefObject, use, useRef, useState} from 'react';
import type {VideoHandle} from '@/platform/video/types';
import {usePlaybackContextVideoRefs} from './usePlaybackContextVideoRefs';

export type VideoPlace = {url: string; positionMillis: number};

type PlaybackContextValue = {
    /** To draw by. Handlers read the reference, which is never behind. */
    currentPlayer: VideoHandle | null;
    currentVideoPlayerRef: RefObject<VideoHandle | null>;
    /** Where the last video stood, so that it goes on there in another player: from a message to the viewer, and back. */
    lastPlaceRef: RefObject<VideoPlace | undefined>;
    takeOver: (player: VideoHandle) => void;
    /** For a player that leaves the screen. */
    release: (player: VideoHandle) => void;
    playVideo: () => void;
    pauseVideo: () => void;
    checkIfVideoIsPlaying: (callback: (isPlaying: boolean) => void) => void;
};

export const PlaybackContext = createContext<PlaybackContextValue | undefined>(undefined);

/** Knows the one video that may play. */
export function PlaybackContextProvider({children}: {children: ReactNode}) {
    const [currentPlayer, setCurrentPlayer] = useState<VideoHandle | null>(null);
    const video = usePlaybackContextVideoRefs(() => setCurrentPlayer(null));
    const lastPlaceRef = useRef<VideoPlace>(undefined);
    const [operations] = useState(() => ({
        currentVideoPlayerRef: video.ref,
        lastPlaceRef,
        takeOver: (player: VideoHandle) => {
            video.updateRef(player);
            setCurrentPlayer(player);
        },
        release: (player: VideoHandle) => {
            if (video.ref.current === player) {
                video.resetPlayerData();
            }
        },
        playVideo: video.play,
        pauseVideo: video.pause,
        checkIfVideoIsPlaying: video.isPlaying,
    }));
    return <PlaybackContext value={{...operations, currentPlayer}}>{children}</PlaybackContext>;
}

export function usePlaybackContext(): PlaybackContextValue {
    const value = use(PlaybackContext);
    if (!value) {
        throw new Error('usePlaybackContext must be used within a PlaybackContextProvider');
    }
    return value;
}
