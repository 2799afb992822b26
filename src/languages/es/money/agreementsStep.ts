/*
 * Gives the Spanish statements a business must accept, with an error for statements left
 * unaccepted. The two texts with links are plain strings, not functions, so their addresses are
 * read from CONST once, when the module loads, and do not follow later changes.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Acuerdos',
    error: {
        authorized: 'Debes ser un directivo con autorización para operar la cuenta bancaria de la empresa.',
        certify: 'Certifica que la información es verdadera y exacta.',
        consent: 'Acepta el aviso de privacidad.',
    },
    iAcceptTheTermsAndConditions: `Acepto los <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">términos y condiciones</a>.`,
    iAmAuthorized: 'Tengo autorización para usar la cuenta bancaria de la empresa para gastos de la empresa.',
    iCertify: 'Certifico que la información proporcionada es verdadera y exacta.',
    iConsentToThePrivacyNotice: `Acepto el <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">aviso de privacidad</a>.`,
};
