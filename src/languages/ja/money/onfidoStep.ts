/*
 * Introduces, in Japanese, an identity check that compares a photo ID with the user's face, and
 * words its failures. The opening text takes its privacy link from CONST and is built once, when
 * the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const onfidoStep: TranslationTable['onfidoStep'] = {
    begin: '同意して開始',
    beginText: html`Onfido が、写真付きの身分証明書とあなたの顔を照合します。パスポート、運転免許証、身分証明書のいずれかと、カメラが必要です。続けると、<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">プライバシーポリシー</a>に記載のとおり、この確認のために Onfido が写真を使用することに同意したものとみなされます。`,
    beginTitle: 'ご本人であることを確認します',
    genericError: 'このステップの処理中にエラーが発生しました。もう一度お試しください。',
    notVerified: 'これらの写真ではご本人であることを確認できませんでした。もっと明るい場所でもう一度お試しください。',
    unavailable: 'ここでは本人確認を行えません。',
    verifyIdentity: '本人確認',
};
