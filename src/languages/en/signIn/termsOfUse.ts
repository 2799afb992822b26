/*
 * Legal notes for signing in. The links are filled in from CONST when the module loads, and the
 * markup needs a renderer.
 */
import {CONST} from '@/CONST';

export const termsOfUse = {
    terms: `<muted-text-micro>By signing in, you agree to the <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Terms of Service</a> and <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Privacy Policy</a>.</muted-text-micro>`,
    license: `<muted-text-micro>Ledgerra moves money under the licenses listed <a href="${CONST.VETUS_PUBLIC_URLS.LICENSES_URL}">here</a>.</muted-text-micro>`,
};
