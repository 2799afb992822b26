/*
 * Labels the controls of the video player in Polish.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: 'Odtwórz',
    pause: 'Wstrzymaj',
    expand: 'Rozwiń',
    fullscreen: 'Pełny ekran',
    playbackSpeed: 'Szybkość odtwarzania',
    normal: 'Normalna',
    volume: 'Głośność',
    progress: 'Pozycja w filmie',
    // The position precedes the duration, so "0:10" and "1:00" read "0:10 z 1:00".
    position: ({position, duration}) => `${position} z ${duration}`,
    mute: 'Wycisz',
    unmute: 'Wyłącz wyciszenie',
};
