/*
 * Supplies the Japanese labels of the video controls.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: '再生',
    pause: '一時停止',
    expand: '拡大',
    fullscreen: '全画面表示',
    playbackSpeed: '再生速度',
    normal: '標準',
    volume: '音量',
    progress: '動画の再生位置',
    // Both times arrive as ready text, for example 0:05 and 1:30 giving 0:05/1:30.
    position: ({position, duration}) => `${position}/${duration}`,
    mute: 'ミュート',
    unmute: 'ミュート解除',
};
