/*
 * Words the wallet's terms and its list of fees, from the short summary to the long form. Amounts,
 * percentages and the issuer's name are passed in by the caller, while the privacy address, the
 * bank's name and the FDIC reference come from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

export const termsStep = {
    filling: 'Adding money',
    agreementName: 'I agree to the privacy policy and wallet agreement.',
    // The privacy link is fixed, but the agreement link is passed in. The sentence also stands
    // without links under agreementName, so reword both together.
    agreeToThe: ({walletAgreementUrl}: {walletAgreementUrl: string}) =>
        html`I agree to the <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacy policy</a> and <a href="${walletAgreementUrl}">wallet agreement</a>.`,
    agreeTitle: 'Please read and agree to the terms.',
    finish: 'Enable wallet',
    haveReadAndAgree: 'I have read and agree to receive electronic disclosures.',
    headerTitleRefactor: 'Fees and terms',
    // The name is inserted as given.
    issuedBy: ({issuer}: {issuer: string}) => `Issued by ${issuer}`,
    keeping: 'Monthly fee',
    paying: 'Paying somebody',
    reviewTheFees: 'Take a look at some fees.',
    toBank: 'Transfer to a bank account',
    toDebitCard: 'Transfer to a debit card',
    longTermsForm: {
        // No currency sign is added, so the amount must arrive formatted: "$5" gives "at least
        // $5".
        atLeast: ({amount}: {amount: string}) => `at least ${amount}`,
        instant: 'Instant',
        opening: 'Opening the wallet',
        openingDetails: "There's no fee to open the wallet, to keep it, or to close it.",
        sending: 'Paying friends, and being paid',
        sendingDetails: "There's no fee to pay somebody with the wallet, nor to receive money in it.",
        standard: 'Standard',
        standardDetails: "There's no fee to transfer your balance to a bank account. It arrives there after three business days.",
        // The percent sign is added here but the currency sign is not: 2 and "$1" give "The fee is
        // 2% of the transfer amount (with a minimum fee of $1)."
        electronicFundsInstantDetails: ({percentage, amount}: {percentage: string | number; amount: string}) =>
            "There's a fee to transfer funds from your Ledgerra Wallet to your linked debit card using the instant transfer option. This transfer usually completes within several minutes." +
            ` The fee is ${percentage}% of the transfer amount (with a minimum fee of ${amount}).`,
        // The bank is named twice from the same constant, so both sentences stay about one bank.
        fdicInsuranceBancorp: ({amount}: {amount: string}) =>
            `Your funds are eligible for FDIC insurance. Your funds will be held at or transferred to ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, an FDIC-insured institution.` +
            ` Once there, your funds are insured up to ${amount} by the FDIC in the event ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} fails, if specific deposit insurance requirements are met and your card is registered. See ${CONST.TERMS.FDIC_PREPAID} for details.`,
    },
};
