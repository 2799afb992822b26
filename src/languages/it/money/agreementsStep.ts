/*
 * Italian texts for the agreements about a business bank account, with an error for the
 * authorisation, the certification and the privacy consent. The two linked texts are built once,
 * when the module loads, from addresses in CONST, which is why they are strings and not functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Accordi',
    error: {
        authorized: 'Devi essere un dirigente con potere di controllo, autorizzato a gestire il conto bancario aziendale.',
        certify: 'Certifica che le informazioni sono vere e accurate.',
        consent: "Acconsenti all'informativa sulla privacy.",
    },
    iAcceptTheTermsAndConditions: `Accetto i <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">termini e condizioni</a>.`,
    iAmAuthorized: "Ho l'autorizzazione a usare il conto bancario aziendale per le spese dell'azienda.",
    iCertify: 'Certifico che le informazioni fornite sono vere e accurate.',
    iConsentToThePrivacyNotice: `Acconsento all'<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">informativa sulla privacy</a>.`,
};
