/*
 * Asks in Japanese who owns 25% or more of a business, first about the user and then about other
 * people.
 */
import type {TranslationTable} from '../../types';

export const beneficialOwnerInfoStep: TranslationTable['beneficialOwnerInfoStep'] = {
    // companyName is inserted unchanged. The fallback あなたの会社 is a separate entry and is not
    // applied here, so a caller without a name has to pass it in.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `${companyName} の25%以上を所有する人はほかにもいますか？`,
    companyOwner: '事業の所有者',
    companyOwnerFallback: 'あなたの会社',
    confirmOwners: '確認',
    doAnyIndividualOwn25percent: ({companyName}) => `ほかに ${companyName} の25%以上を所有する人はいますか？`,
    doYouOwn25percent: ({companyName}) => `あなたは ${companyName} の25%以上を所有していますか？`,
    enterLegalFirstAndLastName: '所有者の法的氏名を入力してください',
    enterTheDateOfBirthOfTheOwner: '所有者の生年月日を入力してください',
    enterTheLast4: '所有者の社会保障番号（SSN）の下4桁を入力してください',
    enterTheOwnersAddress: '所有者の住所を入力してください',
    listOfOwners: ({companyName}) => `${companyName} の25%以上を所有する人`,
    regulationRequiresUsToVerifyTheIdentity: '法律により、銀行は事業の25%以上を所有するすべての人を把握する必要があります。',
    removeOwner: 'この所有者を削除',
    you: 'あなた',
};
