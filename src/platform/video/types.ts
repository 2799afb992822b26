import type {Ref} from 'react';

export type LoadedVideoStatus = {
    isLoaded: true;
    isPlaying: boolean;
    isBuffering: boolean;
    isLooping: boolean;
    isMuted: boolean;
    /** True in one report only. */
    didJustFinish: boolean;
    /** From 0 to 1. */
    volume: number;
    /** 0 for a file that doesn't tell. */
    durationMillis: number;
    positionMillis: number;
    rate: number;
};

export type VideoStatus = {isLoaded: false} | LoadedVideoStatus;

/** Names only what is to change. */
export type VideoStatusRequest = Partial<Pick<LoadedVideoStatus, 'isMuted' | 'positionMillis' | 'rate' | 'volume'>> & {shouldPlay?: boolean};

/** The handle stays the same object for as long as its view is drawn. Afterwards it does nothing. */
export type VideoHandle = {
    getStatus: () => Promise<VideoStatus>;
    /** Fails when the system refuses to play. */
    setStatus: (request: VideoStatusRequest) => Promise<void>;
    /** Lets go of the file. */
    unload: () => Promise<void>;
    enterFullScreen: () => Promise<void>;
};

export type VideoSurfaceProps = {
    /** Empty: nothing is loaded. */
    url: string;
    name?: string;
    isLooping?: boolean;
    resizeMode?: 'contain' | 'cover';
    testID?: string;
    onStatus: (status: VideoStatus) => void;
    /** Once for each file, when it can be started. A browser tells the size of the picture. */
    onLoad: (size?: {width: number; height: number}) => void;
    onError: () => void;
    onFullScreenChange: (isFullScreen: boolean) => void;
    ref?: Ref<VideoHandle>;
};
