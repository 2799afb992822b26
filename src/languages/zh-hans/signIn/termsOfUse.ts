/*
 * Simplified Chinese legal notes under the sign-in form. Link addresses come from CONST and are
 * built in once, when the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const termsOfUse: TranslationTable['termsOfUse'] = {
    terms: `<muted-text-micro>登录即表示您同意<a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">服务条款</a>和<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">隐私政策</a>。</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra 依据<a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">此处</a>列出的许可证提供资金转移服务。</muted-text-micro>`,
};
