/*
 * Supplies the French legal lines under the sign-in form. The link addresses come from CONST and
 * are put into the strings once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>En vous connectant, vous acceptez les <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">conditions d’utilisation</a> et la <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">politique de confidentialité</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra transfère de l’argent en vertu des licences énumérées <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">ici</a>.</muted-text-micro>`,
};
