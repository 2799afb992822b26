/*
 * Pairs the statements a business must accept with the errors that ask for them, such as iCertify
 * with error.certify. The terms and privacy links take their addresses from CONST when the module
 * loads, so these entries are finished strings and not functions to call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const agreementsStep: TranslationTable['agreementsStep'] = {
    agreements: 'Declarações',
    error: {
        authorized: 'Você precisa ser um responsável legal com autorização para movimentar a conta bancária empresarial.',
        certify: 'Certifique que as informações são verdadeiras e corretas.',
        consent: 'Aceite o aviso de privacidade.',
    },
    iAcceptTheTermsAndConditions: `Eu aceito os <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">termos e condições</a>.`,
    iAmAuthorized: 'Tenho autorização para usar a conta bancária empresarial para gastos da empresa.',
    iCertify: 'Certifico que as informações fornecidas são verdadeiras e corretas.',
    iConsentToThePrivacyNotice: `Eu aceito o <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">aviso de privacidade</a>.`,
};
