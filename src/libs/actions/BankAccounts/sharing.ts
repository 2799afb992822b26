/*
 * Loads whom a business account can be shared with, and sends the sharing itself. The two keep
 * their progress in separate records, so neither disturbs the other; the outcome of a sharing
 * stays in its record until that is emptied.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';

const {IS_LOADING_SHARE_BANK_ACCOUNTS, SHARE_BANK_ACCOUNT} = KORUNDKEYS;

/** Loads with whom business accounts can be shared. */
export function openBankAccountSharePage(): void {
    // Serves success and failure alike: a refused read must end the loading too.
    const isLoaded = [mergeUpdate(IS_LOADING_SHARE_BANK_ACCOUNTS, false)];
    read(READ_COMMANDS.OPEN_BANK_ACCOUNT_SHARE_PAGE, null, {
        optimisticData: [mergeUpdate(IS_LOADING_SHARE_BANK_ACCOUNTS, true)],
        successData: isLoaded,
        failureData: isLoaded,
    });
}

/** Lets other admins pay from an account. */
export function shareBankAccount(bankAccountID: number, emailList: string[]): void {
    // Success drops the `admins` held in the record, while a refusal is told by the error text.
    write(
        WRITE_COMMANDS.SHARE_BANK_ACCOUNT,
        {bankAccountID, emailList},
        buildRequestUpdates(SHARE_BANK_ACCOUNT, 'isLoading', {done: {admins: null, shouldShowSuccess: true}, error: 'walletPage.shareBankAccountFailure'}),
    );
}

/** For when the page is left. */
export function clearShareBankAccount(): void {
    Korund.set(SHARE_BANK_ACCOUNT, null);
}
