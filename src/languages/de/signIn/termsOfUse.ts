/*
 * German terms and license notes, with markup inside the strings. The link targets come from
 * `CONST` and are inserted once, when the module loads, so a translator changes only the words
 * around them.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Mit der Anmeldung stimmst du den <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Nutzungsbedingungen</a> und der <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Datenschutzerklärung</a> zu.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra bewegt Geld unter den <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">hier</a> aufgeführten Lizenzen.</muted-text-micro>`,
};
