/**
 * Supplies the English labels for a video player's controls.
 */
export const videoPlayer = {
    play: 'Play',
    pause: 'Pause',
    expand: 'Expand',
    fullscreen: 'Full screen',
    playbackSpeed: 'Playback speed',
    normal: 'Normal',
    volume: 'Volume',
    progress: 'Position in the video',
    // Both times come as formatted text, such as "0:10 of 1:30".
    position: ({position, duration}: {position: string; duration: string}) => `${position} of ${duration}`,
    mute: 'Mute',
    unmute: 'Unmute',
};
