/*
 * Labels the quick actions in Japanese: receipt scans, splits and per diem.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: 'クイックアクション',
    scanReceipt: '領収書をスキャン',
    splitScan: '領収書を分割',
    splitDistance: '距離を分割',
    perDiem: '日当を作成',
};
