/*
 * Gives the Chinese texts for wallet fees and terms. Functions insert amounts and percentages as
 * given, while the privacy address and the bank named in the insurance text come from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: '充值',
    agreementName: '我同意隐私政策和钱包协议。',
    // Only the wallet agreement's address depends on the call; the privacy link is the same for
    // everyone.
    agreeToThe: ({walletAgreementUrl}) =>
        html`我同意<a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">隐私政策</a>和<a href="${walletAgreementUrl}">钱包协议</a>。`,
    agreeTitle: '请阅读并同意条款。',
    finish: '启用钱包',
    haveReadAndAgree: '我已阅读并同意接收电子披露信息。',
    headerTitleRefactor: '费用和条款',
    issuedBy: ({issuer}) => `由 ${issuer} 发行`,
    keeping: '月费',
    paying: '向他人付款',
    reviewTheFees: '请查看部分收费。',
    toBank: '转账到银行账户',
    toDebitCard: '转账到借记卡',
    longTermsForm: {
        atLeast: ({amount}) => `至少 ${amount}`,
        instant: '即时',
        opening: '开通钱包',
        openingDetails: '开通、保留或关闭钱包均不收费。',
        sending: '向朋友付款和收款',
        sendingDetails: '使用钱包向他人付款或收款均不收费。',
        standard: '标准',
        standardDetails: '将余额转账到银行账户不收费，三个工作日后到账。',
        // The percent sign is written here but the currency is not: 1.5 and $0.25 give 1.5%（最低收费
        // $0.25）.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `使用即时转账选项将资金从您的 Ledgerra Wallet 转到已关联的借记卡需要收费。此类转账通常在几分钟内完成。费用为转账金额的 ${percentage}%（最低收费 ${amount}）。`,
        // Only the insured amount varies; the bank's name is read from the same constant both
        // times, so the two sentences agree.
        fdicInsuranceBancorp: ({amount}) =>
            `您的资金符合 FDIC 保险的条件。您的资金将存放在或转入 ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}（一家受 FDIC 保险的机构）。` +
            `资金到达该处后，如果${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}倒闭，在满足特定存款保险要求且您的卡已注册的情况下，FDIC 将为您的资金提供最高 ${amount} 的保险。详情请参阅 ${CONST.TERMS.FDIC_PREPAID}。`,
    },
};
