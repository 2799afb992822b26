import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {write} from '@/libs/network/API';
import type {PaymentMethodType} from '@/types';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import type {PaymentMethodID} from './defaults';

const {WALLET_TRANSFER} = KORUNDKEYS;
const {BANK_ACCOUNT, DEBIT_CARD} = CONST.PAYMENT_METHOD_ID_KEYS;

/** Moves the whole balance of the wallet to a bank account or card. */
export function transferWalletBalance({accountType, methodID}: PaymentMethodID): void {
    const idName = accountType === CONST.PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT ? BANK_ACCOUNT : DEBIT_CARD;
    write(
        WRITE_COMMANDS.TRANSFER_WALLET_BALANCE,
        {[idName]: methodID},
        buildRequestUpdates(WALLET_TRANSFER, 'loading', {
            done: {shouldShowSuccess: true, paymentMethodType: accountType},
            failed: {shouldShowSuccess: false},
        }),
    );
}

/** Whether the balance goes to a bank account or to a card. Which one is chosen next. */
export function saveWalletTransferMethodType(filterPaymentMethodType?: PaymentMethodType): void {
    Korund.merge(WALLET_TRANSFER, {filterPaymentMethodType: filterPaymentMethodType ?? null});
}

export function saveWalletTransferAccountTypeAndID(selectedAccountType: string | undefined, selectedAccountID: string | undefined): void {
    Korund.merge(WALLET_TRANSFER, {selectedAccountType: selectedAccountType ?? '', selectedAccountID: selectedAccountID ?? null});
}

/** The next transfer begins with nothing chosen. One that is on its way isn't sent again meanwhile. */
export function resetWalletTransferData(): void {
    if (!Korund.get(WALLET_TRANSFER)?.loading) {
        Korund.set(WALLET_TRANSFER, null);
    }
}

/** Forgets how the last transfer has ended. The account that was chosen for this one stays: after a reload it is chosen before this runs. */
export function beginWalletTransfer(): void {
    const {errors, loading, shouldShowSuccess} = Korund.get(WALLET_TRANSFER) ?? {};
    if (shouldShowSuccess) {
        resetWalletTransferData();
    } else if (errors && !loading) {
        Korund.merge(WALLET_TRANSFER, {errors: null});
    }
}
