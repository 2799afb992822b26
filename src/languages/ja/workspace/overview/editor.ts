import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'このワークスペースの経費はすべてこの通貨に換算されます。距離レートもこの通貨になります。',
    currencyLocked: 'このワークスペースには法人口座が接続されています。接続されている間は、通貨を変更できません。',
    currencyForced: '銀行口座を接続できる通貨を選択してください。',
    genericFailureMessage: 'ワークスペースの更新中にエラーが発生しました。もう一度お試しください。',
    initialValueInputLabel: '初期値',
    nameInputLabel: '名前',
    nameIsRequiredError: 'ワークスペースに名前を付けてください。',
    save: '保存',
};
