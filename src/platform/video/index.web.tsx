import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import type {VideoHandle, VideoStatus, VideoSurfaceProps} from './types';

export type * from './types';

/** On an iPhone only a video can fill the screen, and in its own way. */
type VideoElement = HTMLVideoElement & {webkitEnterFullscreen?: () => void};

const FILL = {position: 'absolute', width: '100%', height: '100%'} as const;
const STATUS_EVENTS = [
    'emptied',
    'error',
    'durationchange',
    'canplay',
    'play',
    'playing',
    'pause',
    'waiting',
    'seeking',
    'timeupdate',
    'volumechange',
    'ratechange',
];
const FULL_SCREEN_EVENTS = ['fullscreenchange', 'webkitbeginfullscreen', 'webkitendfullscreen'];

function readStatus(video: VideoElement | null, didJustFinish = false): VideoStatus {
    if (!video || video.error || video.readyState < video.HAVE_METADATA) {
        return {isLoaded: false};
    }
    return {
        isLoaded: true,
        isPlaying: !video.paused,
        isBuffering: !video.paused && video.readyState < video.HAVE_FUTURE_DATA,
        isLooping: video.loop,
        isMuted: video.muted,
        didJustFinish,
        volume: video.volume,
        durationMillis: Number.isFinite(video.duration) ? Math.round(video.duration * 1000) : 0,
        positionMillis: Math.round(video.currentTime * 1000),
        rate: video.playbackRate,
    };
}

function unload(video: VideoElement | null): void {
    if (video?.currentSrc) {
        video.removeAttribute('src');
        video.load();
    }
}

function createHandle(element: {current: VideoElement | null}): VideoHandle {
    return {
        getStatus: async () => readStatus(element.current),
        setStatus: async ({shouldPlay, positionMillis, volume, isMuted, rate}) => {
            const video = element.current;
            if (!video) {
                return;
            }
            video.volume = volume ?? video.volume;
            video.muted = isMuted ?? video.muted;
            video.playbackRate = rate ?? video.playbackRate;
            if (positionMillis !== undefined) {
                video.currentTime = positionMillis / 1000;
            }
            if (shouldPlay !== undefined) {
                await (shouldPlay ? video.play() : video.pause());
            }
        },
        unload: async () => unload(element.current),
        enterFullScreen: async () => (element.current?.requestFullscreen ? element.current.requestFullscreen() : element.current?.webkitEnterFullscreen?.()),
    };
}

/** The picture of a video, as large as its box. It has the system's controls only while it fills the screen. */
export function VideoSurface({url, name, isLooping, resizeMode = 'contain', testID, onStatus, onLoad, onError, onFullScreenChange, ref}: VideoSurfaceProps) {
    const element = useRef<VideoElement>(null);
    const [handle] = useState(() => createHandle(element));
    const [isFullScreen, setIsFullScreen] = useState(false);
    useImperativeHandle(ref, () => handle, [handle]);

    const report = useEffectEvent((event: Event) => onStatus(readStatus(element.current, event.type === 'ended')));
    const followFullScreen = useEffectEvent((event: Event) => {
        const isOn = event.type === 'webkitbeginfullscreen' || document.fullscreenElement === element.current;
        setIsFullScreen(isOn);
        onFullScreenChange(isOn);
    });
    useEffect(() => {
        const listening = new AbortController();
        for (const type of [...STATUS_EVENTS, 'ended']) {
            element.current?.addEventListener(type, report, {signal: listening.signal});
        }
        for (const type of FULL_SCREEN_EVENTS) {
            element.current?.addEventListener(type, followFullScreen, {signal: listening.signal});
        }
        return () => listening.abort();
    }, []);

    // An element that has left the page would go on fetching its file.
    useEffect(() => {
        const video = element.current;
        if (video && url) {
            video.src = url;
        }
        return () => unload(video);
    }, [url]);

    return (
        <video
            ref={element}
            aria-label={name}
            data-testid={testID}
            muted
            playsInline
            disablePictureInPicture
            preload="metadata"
            loop={isLooping}
            controls={isFullScreen}
            style={{...FILL, objectFit: resizeMode}}
            onLoadedMetadata={({currentTarget}) => onLoad({width: currentTarget.videoWidth, height: currentTarget.videoHeight})}
            onError={onError}
        />
    );
}
