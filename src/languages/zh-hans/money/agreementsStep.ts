/*
 * Gives the Chinese texts for accepting the bank account agreements. The two link texts hold HTML
 * anchors built once, at module load, from the addresses in CONST.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: '协议',
    error: {
        authorized: '您必须是有权操作该企业银行账户的高级管理人员。',
        certify: '请确认信息真实准确。',
        consent: '请同意隐私声明。',
    },
    iAcceptTheTermsAndConditions: `我接受<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">条款和条件</a>。`,
    iAmAuthorized: '我有权将该企业银行账户用于企业支出。',
    iCertify: '我确认所提供的信息真实准确。',
    iConsentToThePrivacyNotice: `我同意<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">隐私声明</a>。`,
};
