/*
 * Supplies the Polish legal notes for sign-in, with links to the terms, privacy policy and
 * licences.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The link addresses are read from CONST once, when this module loads, so later changes there
 * would not reach these strings.
 */
export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>Logując się, akceptujesz <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Warunki korzystania z usługi</a> i <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Politykę prywatności</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra przekazuje pieniądze na podstawie licencji wymienionych <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">tutaj</a>.</muted-text-micro>`,
};
