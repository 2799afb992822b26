/*
 * Gives the legal notes shown at sign-in, with links to the terms, privacy policy and licences.
 * The addresses come from CONST and are built into the strings once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>サインインすると、<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">利用規約</a>と<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">プライバシーポリシー</a>に同意したものとみなされます。</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra は、<a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">こちら</a>に記載のライセンスに基づいて送金を行います。</muted-text-micro>`,
};
