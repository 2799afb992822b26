/*
 * Holds the German labels for the controls of a video player.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Abspielen',
    pause: 'Pause',
    expand: 'Vergrößern',
    fullscreen: 'Vollbild',
    playbackSpeed: 'Wiedergabegeschwindigkeit',
    normal: 'Normal',
    volume: 'Lautstärke',
    progress: 'Position im Video',
    // Both times arrive already formatted, for example "0:12 von 1:30".
    position: ({position, duration}) => `${position} von ${duration}`,
    mute: 'Stummschalten',
    unmute: 'Ton einschalten',
};
