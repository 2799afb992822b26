/*
 * Supplies the English statements a user agrees to for a business bank account, and the errors for
 * those left unconfirmed.
 */
import {CONST} from '@/CONST';

/**
 * The two links come from constants and are filled in once, when the module loads. These entries
 * are therefore plain strings that callers read, not functions to call.
 */
export const agreementsStep = {
    agreements: 'Agreements',
    error: {
        authorized: 'You must be a controlling officer with authorization to operate the business bank account.',
        certify: 'Please certify that the information is true and accurate.',
        consent: 'Please consent to the privacy notice.',
    },
    iAcceptTheTermsAndConditions: `I accept the <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">terms and conditions</a>.`,
    iAmAuthorized: 'I am authorized to use the business bank account for business spend.',
    iCertify: 'I certify that the information provided is true and accurate.',
    iConsentToThePrivacyNotice: `I consent to the <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacy notice</a>.`,
};
