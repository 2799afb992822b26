/*
 * Spanish legal notes shown at sign-in, with links to the terms, the privacy policy and the
 * licences. The addresses come from CONST and are written into the strings once, when the module
 * loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Al iniciar sesión, aceptas los <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Términos de Servicio</a> y la <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Política de Privacidad</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra mueve dinero con las licencias que se enumeran <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">aquí</a>.</muted-text-micro>`,
};
