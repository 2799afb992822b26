import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {saveWalletTransferAccountTypeAndID, saveWalletTransferMethodType} from '@/libs/actions/PaymentMethods';
import {isOpenBankAccount} from '@/libs/model/PaymentUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {BankAccountList, BankAccountListItem, Fund, FundList, Maybe, PaymentMethodType, UserWallet, WalletTransfer} from '@/types';

const {DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

export type TransferAccount = BankAccountListItem | Fund;

const isDebitCard = ({accountData}: Fund) => !!accountData?.additionalData?.isP2PDebitCard;

/** The accounts of one kind to which a wallet's balance can go. */
export function listTransferAccounts(type: string | null | undefined, bankAccounts: Maybe<BankAccountList>, funds: Maybe<FundList>): TransferAccount[] {
    if (type === DEBIT_CARD) {
        return Object.values(funds ?? {}).filter(isDebitCard);
    }
    return Object.values(bankAccounts ?? {}).filter((account) => account.accountType === PERSONAL_BANK_ACCOUNT && isOpenBankAccount(account));
}

/** The one that was chosen for this transfer, or else the wallet's own, or the first of its kind. */
export function findTransferAccount(
    transfer: Maybe<WalletTransfer>,
    wallet: Maybe<UserWallet>,
    bankAccounts: Maybe<BankAccountList>,
    funds: Maybe<FundList>,
): TransferAccount | undefined {
    const type = transfer?.filterPaymentMethodType ?? wallet?.walletLinkedAccountType ?? PERSONAL_BANK_ACCOUNT;
    const accounts = listTransferAccounts(type, bankAccounts, funds);
    const chosenID = transfer?.selectedAccountType === type ? transfer.selectedAccountID : undefined;
    return (
        accounts.find(({methodID}) => String(methodID) === chosenID) ??
        accounts.find(({methodID}) => methodID === wallet?.walletLinkedAccountID) ??
        accounts[0] ??
        (transfer?.filterPaymentMethodType ? undefined : listTransferAccounts(type === DEBIT_CARD ? PERSONAL_BANK_ACCOUNT : DEBIT_CARD, bankAccounts, funds)[0])
    );
}

/** Where there is but one account of this kind, it is chosen at once. */
export function navigateToChooseTransferAccount(type: PaymentMethodType): void {
    saveWalletTransferMethodType(type);
    const accounts = listTransferAccounts(type, Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), Korund.get(KORUNDKEYS.FUND_LIST));
    const [only, ...others] = accounts;
    if (only && others.length === 0) {
        saveWalletTransferAccountTypeAndID(type, String(only.methodID));
    } else {
        Navigation.navigate(ROUTES.SETTINGS_WALLET_CHOOSE_TRANSFER_ACCOUNT);
    }
}
