/*
 * Supplies the Japanese wording for choosing, creating or uploading a profile picture.
 */
import type {TranslationTable} from '../../types';

export const avatarPage: TranslationTable['avatarPage'] = {
    chooseLetter: 'または文字を選択',
    chooseCreature: 'またはキャラクターを選択',
    // The number is inserted as given, so 3 reads "キャラクター 3".
    creature: ({number}) => `キャラクター ${number}`,
    // Here the number names the colour, not the letter.
    letter: ({letter, number}) => `文字 ${letter}、色 ${number}`,
    notSaved: '画像を作成できませんでした。もう一度お試しください。',
    title: 'プロフィール画像を編集',
    uploadFailed: '画像を保存できませんでした。もう一度お試しください。',
    uploadPhoto: '写真をアップロード',
};
