/*
 * Builds the Italian legal notes shown at sign-in. The link addresses come from CONST and are
 * fixed when the module loads, so these are plain strings and not functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Accedendo, accetti i <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Termini di servizio</a> e l'<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Informativa sulla privacy</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra trasferisce denaro in base alle licenze elencate <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">qui</a>.</muted-text-micro>`,
};
