/*
 * States in Japanese what a user agrees to for a business bank account, with errors that ask for
 * authority, certification and privacy consent. The two statements with links are built from CONST
 * once, when the module loads, so they are plain strings and not functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: '同意事項',
    error: {
        authorized: '法人口座を運用する権限を持つ役員である必要があります。',
        certify: '情報が真実かつ正確であることを証明してください。',
        consent: 'プライバシー通知に同意してください。',
    },
    iAcceptTheTermsAndConditions: `<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">利用規約</a>に同意します。`,
    iAmAuthorized: '私は、事業用の支出のために法人口座を使用する権限を持っています。',
    iCertify: '提供した情報が真実かつ正確であることを証明します。',
    iConsentToThePrivacyNotice: `<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">プライバシー通知</a>に同意します。`,
};
