/*
 * Supplies the Simplified Chinese labels of the video controls.
 */
import type {TranslationTable} from '../../types';

export const videoPlayer: TranslationTable['videoPlayer'] = {
    play: '播放',
    pause: '暂停',
    expand: '展开',
    fullscreen: '全屏',
    playbackSpeed: '播放速度',
    normal: '正常',
    volume: '音量',
    progress: '视频播放位置',
    // Both times are printed as received, so they must already be formatted.
    position: ({position, duration}) => `${position} / ${duration}`,
    mute: '静音',
    unmute: '取消静音',
};
