/*
 * Supplies the Japanese export choices and progress texts. The constant is named exportTexts
 * because export is a reserved word.
 */
import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: '基本エクスポート',
    reportLevelExport: '全データ - レポート単位',
    expenseLevelExport: '全データ - 経費単位',
    exportInProgress: 'エクスポート中',
    dovettaWillSend: 'まもなく Dovetta がファイルをお送りします。',
};
