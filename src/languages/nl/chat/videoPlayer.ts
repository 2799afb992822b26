/*
 * Dutch labels for the controls of the video player.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Afspelen',
    pause: 'Pauzeren',
    expand: 'Vergroten',
    fullscreen: 'Volledig scherm',
    playbackSpeed: 'Afspeelsnelheid',
    normal: 'Normaal',
    volume: 'Volume',
    progress: 'Positie in de video',
    // Both times are shown as passed, so they must already be formatted: "0:10" and "2:30" give
    // "0:10 van 2:30".
    position: ({position, duration}) => `${position} van ${duration}`,
    mute: 'Geluid uit',
    unmute: 'Geluid aan',
};
