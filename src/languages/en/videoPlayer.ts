/**
 * Labels for switching a video's sound.
 */
export const videoPlayer = {
    mute: 'Mute',
    unmute: 'Unmute',
};
