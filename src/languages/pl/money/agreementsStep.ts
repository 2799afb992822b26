/*
 * Holds the Polish statements a user confirms for a company bank account; authority, accuracy and
 * privacy consent have matching errors, while the terms statement has none here.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Both links take their address from CONST when the module loads, so these entries are finished
 * strings and not functions.
 */
export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Zgody',
    error: {
        authorized: 'Musisz być osobą zarządzającą, uprawnioną do obsługi firmowego konta bankowego.',
        certify: 'Potwierdź, że informacje są prawdziwe i dokładne.',
        consent: 'Wyraź zgodę na informację o prywatności.',
    },
    iAcceptTheTermsAndConditions: `Akceptuję <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">warunki korzystania</a>.`,
    iAmAuthorized: 'Mam uprawnienia do używania firmowego konta bankowego na wydatki firmowe.',
    iCertify: 'Potwierdzam, że podane informacje są prawdziwe i dokładne.',
    iConsentToThePrivacyNotice: `Wyrażam zgodę na <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">informację o prywatności</a>.`,
};
