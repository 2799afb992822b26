import {useVideoPlayer, type VideoPlayer, VideoView} from 'expo-video';
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import type {VideoHandle, VideoStatus, VideoSurfaceProps} from './types';

export type * from './types';

const SECONDS_BETWEEN_REPORTS = 0.25;
const STATUS_EVENTS = ['playingChange', 'timeUpdate', 'volumeChange', 'mutedChange', 'playbackRateChange'] as const;

/** The system's player says "loading" for a new file and for one that has run out of data alike, and may stop a little before the end. */
type Playback = {player?: VideoPlayer; hasLoaded: boolean; hasEnded: boolean};

function readStatus({player, hasLoaded, hasEnded}: Playback, didJustFinish = false): VideoStatus {
    if (!player || !hasLoaded) {
        return {isLoaded: false};
    }
    const durationMillis = Math.round(player.duration * 1000) || 0;
    return {
        isLoaded: true,
        isPlaying: player.playing,
        isBuffering: player.status === 'loading',
        isLooping: player.loop,
        isMuted: player.muted,
        didJustFinish,
        volume: player.volume,
        durationMillis,
        positionMillis: hasEnded ? durationMillis : Math.round(player.currentTime * 1000),
        rate: player.playbackRate,
    };
}

function createHandle(playback: {current: Playback}, view: {current: VideoView | null}): VideoHandle {
    return {
        getStatus: async () => readStatus(playback.current),
        setStatus: async ({shouldPlay, positionMillis, volume, isMuted, rate}) => {
            const {player} = playback.current;
            if (!player) {
                return;
            }
            const changes = Object.entries({volume, muted: isMuted, playbackRate: rate}).filter(([, value]) => value !== undefined);
            Object.assign(player, Object.fromEntries(changes));
            if (positionMillis !== undefined) {
                playback.current.hasEnded = false;
                player.currentTime = positionMillis / 1000;
            }
            if (shouldPlay) {
                player.play();
            } else if (shouldPlay === false) {
                player.pause();
            }
        },
        unload: async () => {
            playback.current.hasLoaded = false;
            await playback.current.player?.replaceAsync(null);
        },
        enterFullScreen: async () => view.current?.enterFullscreen(),
    };
}

/** The picture of a video, as large as its box. It has the system's controls only while it fills the screen. */
export function VideoSurface({
    url,
    name,
    isLooping = false,
    resizeMode = 'contain',
    testID,
    onStatus,
    onLoad,
    onError,
    onFullScreenChange,
    ref,
}: VideoSurfaceProps) {
    const player = useVideoPlayer(null, (created) => {
        Object.assign(created, {muted: true, timeUpdateEventInterval: SECONDS_BETWEEN_REPORTS});
    });
    const view = useRef<VideoView>(null);
    const playback = useRef<Playback>({hasLoaded: false, hasEnded: false});
    const [handle] = useState(() => createHandle(playback, view));
    useImperativeHandle(ref, () => handle, [handle]);

    const report = useEffectEvent((didJustFinish = false) => onStatus(readStatus(playback.current, didJustFinish)));
    const followStatus = useEffectEvent((status: VideoPlayer['status']) => {
        const isNew = status === 'readyToPlay' && !playback.current.hasLoaded;
        playback.current.hasLoaded = isNew || (playback.current.hasLoaded && status !== 'error');
        report();
        if (isNew) {
            onLoad();
        } else if (status === 'error') {
            onError();
        }
    });

    useEffect(() => void Object.assign(player, {loop: isLooping}), [player, isLooping]);

    useEffect(() => {
        const current: Playback = {player, hasLoaded: false, hasEnded: false};
        playback.current = current;
        const subscriptions = [
            ...STATUS_EVENTS.map((event) => player.addListener(event, () => report())),
            player.addListener('playingChange', ({isPlaying}) => {
                current.hasEnded = current.hasEnded && !isPlaying;
            }),
            player.addListener('statusChange', ({status}) => followStatus(status)),
            player.addListener('playToEnd', () => {
                current.hasEnded = !player.loop;
                report(true);
            }),
        ];
        player.replaceAsync(url || null).catch(() => current.player && followStatus('error'));
        return () => {
            // A player that has been released throws at every question.
            current.player = undefined;
            for (const subscription of subscriptions) {
                subscription.remove();
            }
        };
    }, [player, url]);

    return (
        <VideoView
            ref={view}
            player={player}
            accessibilityLabel={name}
            testID={testID}
            nativeControls={false}
            contentFit={resizeMode}
            // Android's other kind of surface keeps neither to round corners nor to a page that slides.
            surfaceType="textureView"
            fullscreenOptions={{enable: true}}
            style={StyleSheet.absoluteFill}
            onFullscreenEnter={() => onFullScreenChange(true)}
            onFullscreenExit={() => onFullScreenChange(false)}
        />
    );
}
