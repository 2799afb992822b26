/*
 * Words the extra identity questions in Japanese, including the error for a full nine-digit SSN.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The same value fills the mailto target and the visible link text, so it must be a bare
    // address.
    failedKYCMessage: ({dovettaEmail}) =>
        html`ご本人であることを確認できませんでした。後でもう一度お試しください。ご不明な点がありましたら、<a href="mailto:${dovettaEmail}">${dovettaEmail}</a> までお問い合わせください。`,
    helpLink: 'この情報が必要な理由について詳しく見る。',
    chooseAnswer: '回答を選択してください。',
    skip: 'この質問をスキップ',
    ssnFull9Error: '有効な9桁の SSN を入力してください。',
    whyWeAsk: '答えを知っているのはご本人だけです。ほかの人があなたの名前を使っていないことの確認に使い、どこにも保存しません。',
};
