import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, METHOD} from '@/korund/types';
import type {Accounts} from './Accounts';
import type {Token} from './Sessions';

const {BANK_ACCOUNT_LIST, FUND_LIST, PRIVATE_PERSONAL_DETAILS, REIMBURSEMENT_ACCOUNT, WALLET_ADDITIONAL_DETAILS} = KORUNDKEYS;

/** Birthday, legal name and address, and what was answered to banks. The app has no page for them while somebody acts for another. */
const HIDDEN: ReadonlySet<string> = new Set([PRIVATE_PERSONAL_DETAILS, REIMBURSEMENT_ACCOUNT, WALLET_ADDITIONAL_DETAILS, KORUNDKEYS.WALLET_STATEMENT]);
/** Needed to pay, which is not for everybody who acts for another. */
const HIDDEN_FROM_LIMITED: ReadonlySet<string> = new Set([...HIDDEN, BANK_ACCOUNT_LIST, FUND_LIST]);

/** What of these somebody may see who acts for the owner of an account. The owner sees all. A device may still hold the rest from when they could do more. */
export function hideFromCopilot(accounts: Accounts, {accountID, actorID}: Token, updates: KorundUpdate[]): KorundUpdate[] {
    if (actorID === accountID) {
        return updates;
    }
    const hidden = accounts.getDelegateRole(accountID, actorID) === CONST.DELEGATE_ROLE.ALL ? HIDDEN : HIDDEN_FROM_LIMITED;
    return updates.map((update) => (hidden.has(update.key) ? {korundMethod: METHOD.SET, key: update.key, value: null} : update));
}
