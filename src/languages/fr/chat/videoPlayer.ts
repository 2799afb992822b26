/*
 * Labels the video player's controls in French.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Lire',
    pause: 'Pause',
    expand: 'Agrandir',
    fullscreen: 'Plein écran',
    playbackSpeed: 'Vitesse de lecture',
    normal: 'Normale',
    volume: 'Volume',
    progress: 'Position dans la vidéo',
    // Both times must arrive already formatted: "0:05" and "1:30" give "0:05 sur 1:30".
    position: ({position, duration}) => `${position} sur ${duration}`,
    mute: 'Couper le son',
    unmute: 'Rétablir le son',
};
