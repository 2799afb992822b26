/*
 * French wording for the agreements a business accepts before using its bank account, with an
 * error for each kind of missing consent. The two sentences with links are plain strings, not
 * functions: their URLs are read from CONST once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Accords',
    error: {
        authorized: 'Vous devez être un responsable habilité à utiliser le compte bancaire de l’entreprise.',
        certify: 'Veuillez certifier que les informations sont exactes.',
        consent: 'Veuillez accepter l’avis de confidentialité.',
    },
    iAcceptTheTermsAndConditions: `J’accepte les <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">conditions générales</a>.`,
    iAmAuthorized: 'Je suis autorisé(e) à utiliser le compte bancaire de l’entreprise pour ses dépenses.',
    iCertify: 'Je certifie que les informations fournies sont exactes.',
    iConsentToThePrivacyNotice: `J’accepte l’<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">avis de confidentialité</a>.`,
};
