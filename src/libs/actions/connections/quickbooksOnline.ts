import {WRITE_COMMANDS} from '@/COMMANDS';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates, type FieldChange} from '@/libs/actions/settings/buildFieldUpdates';
import {write} from '@/libs/network/API';
import type {AccountingEntry, QBOConfig} from '@/types';

type SettingCommand = typeof WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC | typeof WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT;

/** What an entry may lack. A merge would leave it from the one that was chosen before. */
const NO_DETAILS = {currency: null, type: null, email: null, fullyQualifiedName: null, glCode: null};

/** Most settings travel alike: the value as JSON, under the name of its field. */
function save<Field extends keyof QBOConfig>(
    command: SettingCommand,
    policyID: string,
    field: Field,
    value: FieldChange<QBOConfig>[Field],
    settingValue: unknown = value,
): void {
    write(
        command,
        {policyID, settingValue: JSON.stringify(settingValue), idempotencyKey: field},
        buildFieldUpdates(inAccounting(policyID, 'quickbooksOnline'), {[field]: value} as FieldChange<QBOConfig>),
    );
}

export function updateQuickbooksOnlineAutoSync(policyID: string, enabled: boolean): void {
    save(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, policyID, 'autoSync', {enabled}, enabled);
}

export function updateQuickbooksOnlineReimbursableExpensesAccount(policyID: string, account: AccountingEntry | undefined): void {
    const command = WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT;
    save(command, policyID, 'reimbursableExpensesAccount', account && {...NO_DETAILS, ...account}, account);
}
