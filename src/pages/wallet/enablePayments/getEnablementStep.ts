import {CONST} from '@/CONST';
import {hasLedgerraPaymentMethod, isWalletActivated} from '@/libs/model/PaymentUtils';
import type {BankAccountList, FundList, Maybe, UserWallet, ValueOf} from '@/types';

const {ERROR, STEP} = CONST.WALLET;

export type EnablementStep = ValueOf<typeof STEP> | 'failed';

/** Where somebody is on the way to a wallet. Without an account that fills it, nothing else can come first. */
export function getEnablementStep(wallet: UserWallet, funds: Maybe<FundList>, bankAccounts: Maybe<BankAccountList>): EnablementStep {
    if (wallet.errorCode === ERROR.KYC) {
        return 'failed';
    }
    const hasMethod = hasLedgerraPaymentMethod(funds, bankAccounts, isWalletActivated(wallet));
    return hasMethod ? wallet.currentStep || STEP.ADDITIONAL_DETAILS : STEP.ADD_BANK_ACCOUNT;
}
