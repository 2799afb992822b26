/*
 * Asks in Japanese for an owner's details, with separate wording for the user and for another
 * owner. The errors state the limits: each share from 25 to 100, and all shares together at most
 * 100%.
 */
import type {TranslationTable} from '../../types';

export const ownershipInfoStep: TranslationTable['ownershipInfoStep'] = {
    error: {
        percentage: '25 から 100 までのパーセンテージを入力してください。',
        tooMuchTogether: '所有者全員の合計は100%を超えられません。',
    },
    nationality: '国籍',
    ownershipPercentage: '所有割合',
    // percentage comes without its sign: 30 gives 30% を所有.
    percentageOwned: (percentage) => `${percentage}% を所有`,
    whatsTheOwnersDOB: '所有者の生年月日を入力してください',
    whatsTheOwnersName: '所有者の法的氏名を入力してください',
    whatsTheOwnersNationality: '所有者の国籍を選択してください',
    whatsTheOwnersPercentage: '所有者は会社の何パーセントを所有していますか？',
    whatsYourDOB: '生年月日を入力してください',
    whatsYourName: '法的氏名を入力してください',
    whatsYourNationality: '国籍を選択してください',
    whatsYourPercentage: '会社の何パーセントを所有していますか？',
};
