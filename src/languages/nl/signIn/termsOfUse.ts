/*
 * Dutch terms and licence notices with links. The addresses come from shared constants and are put
 * in once, when the module loads, so the texts are plain strings and not functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Door in te loggen ga je akkoord met de <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">servicevoorwaarden</a> en het <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacybeleid</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra maakt geld over onder de vergunningen die <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">hier</a> staan.</muted-text-micro>`,
};
