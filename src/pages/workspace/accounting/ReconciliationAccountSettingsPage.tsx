/*
 * Lets an admin choose the bank account that settles the cards of a workspace. The workspace's id
 * leads to a fund, and the card settings, their error marks and the update all go by that fund.
 * Eligible bank accounts become choices with text values, which SelectionScreen compares with the
 * stored id and hands back on choosing, where they turn into numbers again.
 */
import {CONST} from '@/CONST';
import {useDefaultFundID} from '@/hooks/cards/useDefaultFundID';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {updateSettlementAccount} from '@/libs/actions/Card/reconciliation';
import {closeFieldErrors, inLedgerraCardSettings} from '@/libs/actions/settings';
import {getLastFourDigits} from '@/libs/model/BankAccountUtils';
import {getEligibleBankAccountsForCard} from '@/libs/model/CardUtils';
import {getDomainNameOfCards} from '@/libs/model/PolicyUtils';
import {readRowMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

type Params = {connection: string};

/** The bank account from which the workspace's own cards are settled, and with which its books are matched. */
function ReconciliationAccountSettings({policy: {id}, route}: WorkspacePageProps<Params>) {
    const {translate} = useLocalize();
    const fundID = useDefaultFundID(id);
    const [settings] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS, fundID));
    const [bankAccounts] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const {connection, backTo} = route.params;

    // The value is the account's own id, or else methodID: id 12 gives '12'. With neither, title
    // and position keep the rows apart, so 'Savings' in third place gives 'Savings-2'. An empty
    // description is replaced by the last four digits, if there is an account number.
    const choices = getEligibleBankAccountsForCard(bankAccounts).map(({title = '', description, accountData, methodID}, index) => {
        const accountNumber = accountData?.accountNumber;
        const bankAccountID = accountData?.bankAccountID ?? methodID;
        return {
            value: bankAccountID ? String(bankAccountID) : `${title}-${index}`,
            label: title,
            description: description || (accountNumber && `${translate('bankAccount.accountEnding')} ${getLastFourDigits(accountNumber)}`),
        };
    });
    // Both sides of the comparison are text, so a stored 12 marks the choice '12'; a missing or
    // zero id marks none. On choosing, '12' is sent as 12, whereas 'Savings-2' is not a number and
    // goes out as undefined. Without a backTo in the route, the way back leads to the card
    // reconciliation page of the same connection.
    return (
        <SelectionScreen
            {...readRowMarks(settings ?? {})}
            onCloseError={() => closeFieldErrors(inLedgerraCardSettings(fundID), 'paymentBankAccountID')}
            testID="ReconciliationAccountSettingsPage"
            title={translate('workspace.connection.reconciliation.account')}
            text={translate('workspace.connection.reconciliation.accountNote')}
            choices={choices}
            value={settings?.paymentBankAccountID ? String(settings.paymentBankAccountID) : undefined}
            empty={{
                title: translate('workspace.connection.reconciliation.noAccounts'),
                subtitle: translate('workspace.connection.reconciliation.noAccountsDescription'),
            }}
            backTo={backTo ?? ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(id, connection)}
            onChoose={(accountID) => updateSettlementAccount(getDomainNameOfCards(fundID, id), fundID, Number(accountID) || undefined)}
        />
    );
}

export const ReconciliationAccountSettingsPage = withWorkspace<Params>(ReconciliationAccountSettings, {
    feature: CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED,
});
