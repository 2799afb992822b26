/*
 * Words a wallet's fees and the acceptance of its terms in Japanese. Short labels name the fees,
 * and longTermsForm holds the detailed explanations. Amounts and rates are parameters, while the
 * privacy link and the issuing bank's name in the insurance text come from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: '入金',
    agreementName: 'プライバシーポリシーとウォレット規約に同意します。',
    // The privacy link is constant but the wallet agreement's address is passed in, which is why
    // this is a function.
    agreeToThe: ({walletAgreementUrl}) =>
        html`<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">プライバシーポリシー</a>と<a href="${walletAgreementUrl}">ウォレット規約</a>に同意します。`,
    agreeTitle: '規約を読んで同意してください。',
    finish: 'ウォレットを有効にする',
    haveReadAndAgree: '電子的な開示を受け取ることについて読み、同意します。',
    headerTitleRefactor: '手数料と規約',
    issuedBy: ({issuer}) => `発行元：${issuer}`,
    keeping: '月額手数料',
    paying: '支払い',
    reviewTheFees: '手数料をご確認ください。',
    toBank: '銀行口座への振替',
    toDebitCard: 'デビットカードへの振替',
    longTermsForm: {
        // amount must already include its currency: $5 gives 最低 $5.
        atLeast: ({amount}) => `最低 ${amount}`,
        instant: '即時',
        opening: 'ウォレットの開設',
        openingDetails: 'ウォレットの開設、維持、解約に手数料はかかりません。',
        sending: '友だちへの支払いと受け取り',
        sendingDetails: 'ウォレットでの支払いにも、受け取りにも手数料はかかりません。',
        standard: '通常',
        standardDetails: '残高を銀行口座に振り替える際の手数料はかかりません。3営業日後に届きます。',
        // percentage comes without a sign because % is in the text: 1.5 and $0.25 give
        // 1.5%です（最低手数料は $0.25）.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `即時振替オプションを使って Ledgerra Wallet から連携済みのデビットカードに資金を振り替える場合は、手数料がかかります。この振替は通常、数分以内に完了します。手数料は振替額の${percentage}%です（最低手数料は ${amount}）。`,
        // The bank that holds the money and the bank whose failure is covered come from the same
        // constant, so they cannot differ.
        fdicInsuranceBancorp: ({amount}) =>
            `お客様の資金は FDIC 保険の対象となります。資金は、FDIC の保険対象機関である ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} で保管されるか、同行に移されます。その後、所定の預金保険の要件を満たし、カードが登録されている場合、${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} が破綻しても、資金は FDIC によって ${amount} まで保護されます。詳細は ${CONST.TERMS.FDIC_PREPAID} をご覧ください。`,
    },
};
