/*
 * Labels the video controls in Brazilian Portuguese.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Reproduzir',
    pause: 'Pausar',
    expand: 'Expandir',
    fullscreen: 'Tela cheia',
    playbackSpeed: 'Velocidade de reprodução',
    normal: 'Normal',
    volume: 'Volume',
    progress: 'Posição no vídeo',
    // Expects both times already formatted: "0:42" and "3:10" give "0:42 de 3:10".
    position: ({position, duration}) => `${position} de ${duration}`,
    mute: 'Desativar som',
    unmute: 'Ativar som',
};
