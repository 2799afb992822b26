/*
 * Gives the Chinese texts for Onfido's photo identity check. Only beginText holds markup, with the
 * privacy address from CONST filled in at module load.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: '接受并开始',
    beginText: html`Onfido 会将带有您照片的身份证件与您的面部进行比对。您需要准备护照、驾驶证或身份证，以及带摄像头的设备。继续操作即表示您允许 Onfido 按照我们的<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">隐私政策</a>使用这些照片进行核验。`,
    beginTitle: '请证明是您本人',
    genericError: '处理此步骤时出错。请重试。',
    notVerified: '无法通过这些照片验证您的身份。请在光线更充足的地方重试。',
    unavailable: '此处无法核验您的身份。',
    verifyIdentity: '验证身份',
};
