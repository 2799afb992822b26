/*
 * Provides what tests of paying need: a workspace that reimburses from an open account, and a
 * payer's own bank account and wallet, written straight into the store. What the app then wants to
 * send can be read back from the queued writes.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aWorkspace} from '../builders';

const {BANK_ACCOUNT, PAYMENT_METHODS} = CONST;

/** Ada approves and pays, from an account that ends in 4821. */
export const aPayingWorkspace: typeof aWorkspace = (fields) =>
    aWorkspace({
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
        achAccount: {bankAccountID: 1, accountNumber: 'XX4821', state: BANK_ACCOUNT.STATE.OPEN},
        ...fields,
    });

export async function giveBankAccount(): Promise<void> {
    const accountData = {accountNumber: 'XX1107', type: BANK_ACCOUNT.TYPE.PERSONAL, state: BANK_ACCOUNT.STATE.OPEN};
    await Korund.set(KORUNDKEYS.BANK_ACCOUNT_LIST, {
        7: {methodID: 7, accountType: PAYMENT_METHODS.PERSONAL_BANK_ACCOUNT, title: 'Checking', bankCurrency: 'USD', bankCountry: 'US', accountData},
    });
}

export async function giveWallet(): Promise<void> {
    // A wallet comes with the bank account, so a test needs only one of the two calls.
    await giveBankAccount();
    await Korund.set(KORUNDKEYS.USER_WALLET, {tierName: CONST.WALLET.TIER_NAME.GOLD});
}

/**
 * Gives the names alone, without their parameters.
 */
export const listQueuedCommands = () => Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).map(({command}) => command);
