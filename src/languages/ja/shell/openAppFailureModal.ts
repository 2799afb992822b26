/*
 * Reports that data failed to load, while changes remain saved on the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'データを読み込めませんでした',
    subtitle: '変更内容はこのデバイスに保存されています。接続を確認して、もう一度お試しください。',
    refreshAndTryAgain: '更新して再試行',
};
