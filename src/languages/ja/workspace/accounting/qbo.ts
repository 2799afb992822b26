/*
 * Holds the Japanese texts for QuickBooks Online, mainly names, descriptions and errors for the
 * ways to export expenses. Export types from two sets of constants share the accounts table, while
 * the three tables after it that are keyed by type cover only the out-of-pocket ones. Wording
 * common to QuickBooks Desktop comes from the quickbooks module and accountingMethods, so a change
 * there shows in both.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * These values key four tables. The last two answer different problems: the misconfiguration texts
 * ask for a valid account to be selected, while the setup texts ask for an account to be created
 * in QuickBooks Online first. Another out-of-pocket type would need an entry in each table.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Both card types have a name, a 'Description' and an 'AccountDescription' entry, found by adding
 * the suffix to the type value. The debit card description is written out here, whereas the credit
 * card one is shared with QuickBooks Desktop.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: '勘定科目',
    accountsPayable: '買掛金',
    bankAccount: '銀行口座',
    creditCardAccount: 'クレジットカード口座',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online は、仕訳のエクスポートでは税金に対応していません。ワークスペースで税金が有効になっているため、このエクスポート方法は利用できません。',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'デビットカード',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'クレジットカード',
        [REIMBURSABLE.VENDOR_BILL]: '仕入先請求書',
        [REIMBURSABLE.JOURNAL_ENTRY]: '仕訳',
        [REIMBURSABLE.CHECK]: '小切手',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'デビットカード取引の支払先名を、QuickBooks の該当する仕入先と自動的に照合します。仕入先がない場合は、関連付け用に「Debit Card Misc.」という仕入先を作成します。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'デビットカード取引のエクスポート先を選択してください。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'クレジットカード取引のエクスポート先を選択してください。',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: '各 Ledgerra レポートの明細付き仕訳を作成し、下の勘定科目に転記します。',
        [REIMBURSABLE.CHECK]: '各 Ledgerra レポートの明細付き小切手を作成し、下の銀行口座から送付します。',
    },
    exportInvoices: '請求書のエクスポート先',
    exportInvoicesDescription: 'エクスポートした請求書の転記先の勘定科目を選択してください。',
    locationsLineItemsRestriction:
        '場所はレポートフィールドとしてのみインポートできます。タグとして使うには、立替経費を仕訳として、会社カードをクレジットカード取引としてエクスポートしてください。',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: '仕入先請求書のエクスポートに有効な勘定科目を選択してください',
        [REIMBURSABLE.JOURNAL_ENTRY]: '仕訳のエクスポートに有効な勘定科目を選択してください',
        [REIMBURSABLE.CHECK]: '小切手のエクスポートに有効な口座を選択してください',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: '仕入先請求書のエクスポートを使用するには、QuickBooks Online で買掛金勘定を設定してください',
        [REIMBURSABLE.JOURNAL_ENTRY]: '仕訳のエクスポートを使用するには、QuickBooks Online で仕訳用の勘定科目を設定してください',
        [REIMBURSABLE.CHECK]: '小切手のエクスポートを使用するには、QuickBooks Online で銀行口座を設定してください',
    },
    noAccountsFound: '勘定科目が見つかりません',
    noAccountsFoundDescription: 'QuickBooks Online で勘定科目を追加してから、もう一度同期してください。',
    accountingMethods,
};
