/*
 * Lets the user pick the account for out-of-pocket expenses in QuickBooks Online. The stored
 * export destination decides which list of the connection's data is offered, and the chosen ID is
 * turned back into its account before it is saved.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updateQuickbooksOnlineReimbursableExpensesAccount} from '@/libs/actions/connections/quickbooksOnline';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type ConnectionPageProps, withPolicyConnections} from '@/pages/guards/withPolicyConnections';
import {ROUTES} from '@/ROUTES';
import {toChoice} from '../toChoice';

const {CHECK, JOURNAL_ENTRY, VENDOR_BILL} = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;

/** Where the accounts of each kind of export stand. */
const LISTS = {[CHECK]: 'bankAccounts', [JOURNAL_ENTRY]: 'journalEntryAccounts', [VENDOR_BILL]: 'accountPayable'} as const;

/**
 * SelectionScreen works with IDs, while the update action takes the account itself, so onChoose
 * searches the same list that filled the choices. An ID not found there would pass undefined.
 */
function AccountSelect({policy: {id}, config, data, marks, route}: ConnectionPageProps<'quickbooksOnline'>) {
    const {translate} = useLocalize();
    const destination = config.reimbursableExpensesExportDestination;
    // With CHECK stored this reads data.bankAccounts. No destination, no data or a missing list
    // gives an empty array, and the screen then has the noAccountsFound texts to show.
    const accounts = (destination && data?.[LISTS[destination]]) ?? [];
    return (
        <SelectionScreen
            {...marks('reimbursableExpensesAccount')}
            testID="QuickbooksOutOfPocketExpenseAccountSelectPage"
            title={translate('workspace.qbo.account')}
            choices={accounts.map(toChoice)}
            value={config.reimbursableExpensesAccount?.id}
            empty={{title: translate('workspace.qbo.noAccountsFound'), subtitle: translate('workspace.qbo.noAccountsFoundDescription')}}
            backTo={ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES.getRoute(id, route.params.backTo)}
            onChoose={(accountID) =>
                updateQuickbooksOnlineReimbursableExpensesAccount(
                    id,
                    accounts.find((account) => account.id === accountID),
                )
            }
        />
    );
}

export const QuickbooksOutOfPocketExpenseAccountSelectPage = withPolicyConnections(AccountSelect, 'quickbooksOnline');
