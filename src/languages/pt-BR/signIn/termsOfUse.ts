/*
 * Holds the Brazilian Portuguese legal notes under sign-in. Link targets come from CONST and are
 * filled in once, when the module loads, so translators edit only the words.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Ao entrar, você concorda com os <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Termos de Serviço</a> e a <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Política de Privacidade</a>.</muted-text-micro>`,
    license: `<muted-text-micro>O Ledgerra movimenta dinheiro sob as licenças listadas <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">aqui</a>.</muted-text-micro>`,
};
