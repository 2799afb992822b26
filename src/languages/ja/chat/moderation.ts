/*
 * Supplies the Japanese texts for reporting a message and for hiding or revealing a reported one.
 * Severity names and their descriptions sit in two objects with the same keys, so a new severity
 * needs an entry in both; levels describes what happens to the message.
 */
import type {TranslationTable} from '../../types';

export const moderation: TranslationTable['moderation'] = {
    flaggedContent: 'このメッセージは不適切として報告されたため、非表示になっています。',
    hideMessage: 'メッセージを隠す',
    revealMessage: 'メッセージを表示',
    flagTitle: '不適切として報告',
    flagDescription: 'このメッセージの問題点を選択してください。モデレーターが確認します。',
    flagged: 'ありがとうございます。モデレーターがメッセージを確認します。',
    levels: {
        warns: '確認中もメッセージは表示されます',
        hides: '確認中はメッセージが非表示になります',
        removes: 'メッセージはすぐに削除されます',
    },
    severities: {
        spam: 'スパム',
        inconsiderate: '配慮に欠ける',
        intimidation: '威圧',
        bullying: 'いじめ',
        harassment: 'ハラスメント',
        assault: '攻撃',
    },
    severityDescriptions: {
        spam: '一方的に送られた宣伝',
        inconsiderate: '失礼または敬意を欠いた言葉づかい',
        intimidation: '要求を通すための圧力や脅し',
        bullying: '特定の人への執拗な攻撃',
        harassment: '憎悪や差別を含む発言',
        assault: '危害を加えることを目的とした攻撃',
    },
};
