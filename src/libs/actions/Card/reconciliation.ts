/*
 * Sends two settings of the app's own cards to the server, each as a single write. The record
 * updates for the request's outcomes come from buildFieldUpdates, which is told by a place helper
 * which record the field belongs to. Nothing is returned or awaited here, so the result of a
 * change shows only in the records.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, setUpdate} from '@/korund';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inContinuousReconciliation, inLedgerraCardSettings} from '@/libs/actions/settings/cardPlaces';
import {write} from '@/libs/network/API';
import type {ConnectionName} from '@/types';

/** Matches each settlement of the app's own cards with an accounting system, or stops that. */
export function toggleContinuousReconciliation(workspaceAccountID: number, isOn: boolean, connectionName: ConnectionName): void {
    // The connection is recorded when matching is turned off too, while the request names it only
    // when turning on: spreading false adds no field.
    const connection = setUpdate(memberKey(KORUNDKEYS.COLLECTION.LEDGERRA_CARD_CONTINUOUS_RECONCILIATION_CONNECTION, workspaceAccountID), connectionName);
    write(
        WRITE_COMMANDS.TOGGLE_CARD_CONTINUOUS_RECONCILIATION,
        {
            workspaceAccountID,
            shouldUseContinuousReconciliation: isOn,
            ...(isOn && {ledgerraCardContinuousReconciliationConnection: connectionName}),
        },
        buildFieldUpdates(inContinuousReconciliation(workspaceAccountID), {value: isOn}, {alsoShownBy: [connection]}),
    );
}

/** Chooses the bank account from which the app's own cards are settled. */
export function updateSettlementAccount(domainName: string, fundID: number, settlementBankAccountID: number | undefined): void {
    // Neither undefined nor 0 counts as an account: no request goes out and no record changes.
    if (settlementBankAccountID) {
        write(
            WRITE_COMMANDS.UPDATE_CARD_SETTLEMENT_ACCOUNT,
            {domainName, settlementBankAccountID},
            buildFieldUpdates(inLedgerraCardSettings(fundID), {paymentBankAccountID: settlementBankAccountID}),
        );
    }
}
