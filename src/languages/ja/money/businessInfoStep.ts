/*
 * Supplies the Japanese texts for describing a business when its bank account is set up. Most
 * entries are fixed strings, while two take a currency and three depend on the country. Those
 * three are the tax number's label, prompt and error; they all go through chooseByCountry, so the
 * same country code selects the same kind of number in each.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/** Which number a business has to give depends on its country. */
function chooseByCountry(country: string, names: {US: string; CA: string; GB: string; AU: string; other: string}): string {
    // The code is compared exactly and not validated: an empty or unlisted country also gets
    // names.other, which the callers fill with the EU VAT wording.
    switch (country) {
        case CONST.COUNTRY.US:
            return names.US;
        case CONST.COUNTRY.CA:
            return names.CA;
        case CONST.COUNTRY.GB:
            return names.GB;
        case CONST.COUNTRY.AU:
            return names.AU;
        default:
            return names.other;
    }
}
export const businessInfoStep: TranslationTable['businessInfoStep'] = {
    annualVolume: '年間の支払額',
    applicantType: '法的形態',
    averageReimbursement: '平均精算額',
    businessCategory: '事業カテゴリ',
    businessInfoTitle: '事業情報',
    businessAddress: '会社の住所',
    businessType: '事業の種類',
    businessName: '正式会社名',
    companyWebsite: '会社の Web サイト',
    confirmationEmail: '確認メールの送信先',
    confirmCompanyIsNot: '私の会社が次の一覧に含まれていないことを確認します：',
    enterTheNameOfYourBusiness: '会社名を入力してください',
    enterYourCompanyAddress: '会社の住所を入力してください',
    enterYourCompanyPhoneNumber: '会社の電話番号を入力してください',
    enterYourCompanyTaxIdNumber: '会社の納税者番号を入力してください',
    enterYourCompanyWebsite: '会社の Web サイトを入力してください',
    error: {
        registrationNumber: '有効な登録番号を入力してください',
        // All five texts are passed on each call and one comes back, so CA returns the error about
        // the BN. The parameter type requires all five, and leaving one out does not compile.
        taxIDEIN: (country) =>
            chooseByCountry(country, {
                US: '有効な雇用者識別番号（EIN）を入力してください',
                CA: '有効な事業者番号（BN）を入力してください',
                GB: '有効な VAT 登録番号（VRN）を入力してください',
                AU: '有効なオーストラリア事業者番号（ABN）を入力してください',
                other: '有効な EU VAT 番号を入力してください',
            }),
    },
    // currency is printed as given inside full-width brackets, so JPY ends the question with
    // （JPY）？
    howMuchInAYear: (currency) => `この口座から年間どのくらい支払う予定ですか（${currency}）？`,
    howMuchIsAReimbursement: (currency) => `1回の精算額は平均でどのくらいですか（${currency}）？`,
    incorporationCountry: '設立国',
    incorporationDate: '設立日',
    incorporationState: '設立州',
    incorporationType: {
        LLC: '有限責任会社（LLC）',
        CORPORATION: '株式会社',
        PARTNERSHIP: 'パートナーシップ',
        COOPERATIVE: '協同組合',
        SOLE_PROPRIETORSHIP: '個人事業主',
        OTHER: 'その他',
    },
    industry: '業種',
    legalBusinessName: '正式会社名',
    listOfRestrictedBusinesses: '制限対象の事業の一覧',
    pleaseSelectTheStateYourCompanyWasIncorporatedIn: '会社が設立された州はどこですか？',
    registrationNumber: '会社の登録番号',
    selectYourCompanyIncorporationDate: '会社の設立日はいつですか？',
    selectYourCompanyType: '会社の種類を選択してください',
    taxIDNumber: '納税者番号',
    taxIDHint: '税務署からの書類に記載されている9桁の番号です。',
    // Gives the bare abbreviation, such as VRN for GB. For the four named countries the prompt and
    // the error spell the number out and add the abbreviation in brackets.
    taxIDEIN: (country) => chooseByCountry(country, {US: 'EIN', CA: 'BN', GB: 'VRN', AU: 'ABN', other: 'EU VAT'}),
    whatDoesYourCompanyDo: 'どのような事業を行っていますか？',
    whatsTheBusinessContact: '銀行からの連絡先を入力してください',
    whatsTheBusinessName: '会社名を入力してください',
    whatsTheBusinessRegistrationNumber: '会社の登録番号を入力してください',
    // Keep these cases in step with error.taxIDEIN: if the two named different numbers for a
    // country, the prompt and its error would contradict each other.
    whatsTheBusinessTaxIDEIN: (country) =>
        chooseByCountry(country, {
            US: '雇用者識別番号（EIN）を入力してください',
            CA: '事業者番号（BN）を入力してください',
            GB: 'VAT 登録番号（VRN）を入力してください',
            AU: 'オーストラリア事業者番号（ABN）を入力してください',
            other: 'EU VAT 番号を入力してください',
        }),
    whereWasItIncorporated: '会社はどこで設立されましたか？',
};
