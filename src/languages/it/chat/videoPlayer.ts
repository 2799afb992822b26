/*
 * Holds the Italian labels for the video player's controls. position prints two times as given:
 * 1:05 and 3:20 give "1:05 di 3:20".
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Riproduci',
    pause: 'Pausa',
    expand: 'Espandi',
    fullscreen: 'Schermo intero',
    playbackSpeed: 'Velocità di riproduzione',
    normal: 'Normale',
    volume: 'Volume',
    progress: 'Posizione nel video',
    position: ({position, duration}) => `${position} di ${duration}`,
    mute: 'Disattiva audio',
    unmute: 'Attiva audio',
};
