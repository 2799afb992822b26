/*
 * Dutch texts for the agreements that go with a business bank account. The errors authorized,
 * certify and consent belong to the statements with matching names. The two links are filled in
 * once, when the module loads, so they use constants rather than parameters.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Overeenkomsten',
    error: {
        authorized: 'Je moet een leidinggevende zijn die bevoegd is de zakelijke bankrekening te beheren.',
        certify: 'Verklaar dat de gegevens waar en juist zijn.',
        consent: 'Stem in met de privacyverklaring.',
    },
    iAcceptTheTermsAndConditions: `Ik ga akkoord met de <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">algemene voorwaarden</a>.`,
    iAmAuthorized: 'Ik ben bevoegd de zakelijke bankrekening te gebruiken voor zakelijke uitgaven.',
    iCertify: 'Ik verklaar dat de verstrekte gegevens waar en juist zijn.',
    iConsentToThePrivacyNotice: `Ik stem in met de <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacyverklaring</a>.`,
};
