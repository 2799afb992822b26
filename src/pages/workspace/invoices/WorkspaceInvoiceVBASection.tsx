/*
 * Lists the bank accounts that can be used for invoices, marks the one in use and lets another be
 * chosen. The accounts come from the person's own record, while the choice is stored in the
 * policy's invoice, and isInUse brings the two together for both the badge and the menu of a row.
 * Choosing goes through setInvoicingTransferBankAccount, and a refusal appears below the list from
 * errorFields.invoice.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import type {PaymentMethodRow} from '@/components/payments/formatPaymentMethods';
import {PaymentMethodList} from '@/components/payments/PaymentMethodList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setInvoicingTransferBankAccount} from '@/libs/actions/PaymentMethods';
import {closeFieldErrors, inWorkspace} from '@/libs/actions/settings';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {useConnectBankAccount} from '../useConnectBankAccount';

/**
 * Only accounts of this type are offered for invoices. Others are listed too, but without that
 * menu item.
 */
const {PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/** The person's bank accounts. One of their own can receive what the customers pay. */
export function WorkspaceInvoiceVBASection({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [bankAccounts] = useKorundWithSnapshot(KORUNDKEYS.BANK_ACCOUNT_LIST);
    const {id, errorFields, invoice} = policy;
    // Given the invoices route of this workspace, and used as what the list's add button does.
    const connect = useConnectBankAccount(policy, ROUTES.WORKSPACE_INVOICES.getRoute(id));
    // Cards are ruled out first, so one whose number happens to equal the account's is never
    // marked. The ID is made a number because the comparison is strict: '12' would not equal 12.
    // With no account chosen yet, no row matches. The row in use gets the badge and no menu item,
    // and shows the pending state of the choice when it has none of its own.
    const isInUse = (row: PaymentMethodRow) => !row.isCard && Number(row.methodID) === invoice?.bankAccount?.transferBankAccountID;
    return (
        <Section
            isCentralPane
            subtitleMuted
            title={translate('workspace.invoices.bankAccountsTitle')}
            subtitle={translate('workspace.invoices.bankAccountsSubtitle')}
        >
            <View>
                {isEmptyObject(bankAccounts) && <Text style={[styles.textSupportingNormal, styles.pv2]}>{translate('workspace.invoices.noBankAccounts')}</Text>}
                <PaymentMethodList
                    isShown={(row) => !row.isCard}
                    getMarks={(row) =>
                        isInUse(row)
                            ? {badgeText: translate('workspace.invoices.inUse'), pendingAction: row.pendingAction ?? invoice?.pendingFields?.bankAccount}
                            : {}
                    }
                    threeDotsMenuItems={(row) =>
                        row.accountType === PERSONAL_BANK_ACCOUNT && !isInUse(row)
                            ? [
                                  {
                                      text: translate('workspace.invoices.useForInvoices'),
                                      icon: 'Checkmark',
                                      // The fallback uses || because an ID that isn't numeric
                                      // becomes NaN, which ?? would let through. The workspace's
                                      // ID goes along, as the choice belongs to the workspace and
                                      // not to the account.
                                      onSelected: () => setInvoicingTransferBankAccount(Number(row.methodID) || CONST.DEFAULT_NUMBER_ID, id),
                                  },
                              ]
                            : []
                    }
                    addBankAccountText={translate('workflowsPage.connectBankAccount')}
                    onAddBankAccount={connect}
                    policyID={id}
                />
                <ErrorMessageRow errors={errorFields?.invoice} onDismiss={() => closeFieldErrors(inWorkspace(id), 'invoice')} />
            </View>
        </Section>
    );
}
