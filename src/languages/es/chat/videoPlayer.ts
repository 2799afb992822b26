/*
 * Spanish labels for video controls; position joins two values it receives already formatted, such
 * as "0:10 de 1:30".
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Reproducir',
    pause: 'Pausar',
    expand: 'Ampliar',
    fullscreen: 'Pantalla completa',
    playbackSpeed: 'Velocidad de reproducción',
    normal: 'Normal',
    volume: 'Volumen',
    progress: 'Posición en el video',
    position: ({position, duration}) => `${position} de ${duration}`,
    mute: 'Silenciar',
    unmute: 'Activar sonido',
};
