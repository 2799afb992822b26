/*
 * Holds the Japanese text of short hints that point at parts of the app, such as renaming a saved
 * search or scanning a test receipt. Each hint carries its own tooltip tags with the key phrase in
 * strong, while tryItOut is bare text.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip><strong>ここから</strong>始めましょう！</tooltip>',
    saveSearchTooltip: '<tooltip><strong>保存した検索の名前</strong>をここで変更できます！</tooltip>',
    accountSwitcher: '<tooltip><strong>コパイロットのアカウント</strong>にはここからアクセスできます</tooltip>',
    scanTestTooltip: {
        main: '<tooltip><strong>テスト用の領収書をスキャン</strong>して、使い方を見てみましょう！</tooltip>',
        manager: '<tooltip><strong>テスト用の上司</strong>を選んで試してみましょう！</tooltip>',
        confirmation: '<tooltip><strong>経費を提出</strong>して、\n何が起こるか見てみましょう！</tooltip>',
        tryItOut: '試してみる',
    },
    outstandingFilter: '<tooltip><strong>承認が必要</strong>な\n経費を絞り込めます</tooltip>',
    scanTestDriveTooltip: '<tooltip>この領収書を送って\n<strong>お試しを完了しましょう！</strong></tooltip>',
};
