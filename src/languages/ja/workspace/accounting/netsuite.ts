/*
 * Holds the Japanese texts for NetSuite: subsidiary choice, export, advanced settings and the
 * guided token set-up, with the import texts taken in whole from netsuiteImport. Options such as
 * export destinations, posting preferences and approval levels are keyed by constants, so a stored
 * setting can serve directly as the index to its label. The set-up steps build on one another: the
 * access token is created for the user and role of the step before it, and the last step asks for
 * the token values shown at that point.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These destinations key the labels and descriptions in export.destinations. The approval texts
 * further down are split along the same three kinds, with a separate set for expense reports,
 * vendor bills and journal entries, so another destination would need texts in both places.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * CREATE leaves the invoice item to be made at the first invoice export, so nothing has to be
 * picked. SELECT relies on an item chosen below the option, which is where invoiceItemMissing and
 * the two noItemsFound texts apply.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * The preference decides how many lines a report takes in the journal: with three expenses, the
 * individual setting gives three lines and the total setting gives one line with their sum.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Expense reports have four levels because supervisor and accounting approval are separate and can
 * be combined. The NONE value is labelled as NetSuite's default setting, not as unapproved, since
 * the outcome is then left to NetSuite's own preference.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have no split between supervisor and accounting: they are left to NetSuite's
 * default, pending approval, or approved for posting.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * The journal levels carry the same three labels as the vendor bill levels but are keyed by their
 * own constants, so a change to one label set does not reach the other.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;
/**
 * The single asterisks in the set-up texts are markup around NetSuite menu paths and field names,
 * which stay in English to match what the user looks for on screen. The multi-line descriptions
 * are template literals whose later lines start at the left margin on purpose: any indentation
 * would become part of the text, and the empty line between them is the paragraph break.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'データをインポートする NetSuite の子会社を選択してください。',
    noSubsidiariesFound: '子会社が見つかりません',
    noSubsidiariesFoundDescription: 'NetSuite で子会社を追加してから、もう一度同期してください。',
    export: {
        reimbursable: '立替経費',
        nonReimbursable: '会社カードの経費',
        destinations: {
            [EXPENSE_REPORT]: {label: '経費レポート', description: '各レポートは、NetSuite で提出者の経費レポートになります。'},
            [VENDOR_BILL]: {label: '仕入先請求書', description: '各レポートは、NetSuite で仕入先に支払う請求書になります。'},
            [JOURNAL_ENTRY]: {label: '仕訳', description: '各レポートは仕訳になり、選択した勘定科目に転記されます。'},
        },
        expenseReportsTitle: '会社カードを経費レポートとしてエクスポートしますか？',
        expenseReportsPrompt: 'NetSuite の経費レポートでは、従業員ごとの法人カード勘定が使われます。会社カードごとに設定した勘定科目は使われなくなります。',
        journalPostingAccount: '仕訳の買掛金勘定',
        journalPostingAccountDescription: '仕訳はこの勘定科目に転記されます。',
        journalPostingPreference: '仕訳の転記方法',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: '経費ごとに1行'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'レポートの合計を1行で'},
        },
        receivableAccount: '請求書の売掛金勘定',
        receivableAccountDescription: 'エクスポートした請求書はこの勘定科目に転記されます。',
        invoiceItem: '請求書の品目',
        invoiceItemMissing: '品目を選択',
        invoiceItemPreferences: {
            [CREATE]: {label: '自動で作成', description: '最初の請求書をエクスポートするときに、Ledgerra が請求書明細用の品目を作成します。'},
            [SELECT]: {label: '既存の品目を選択', description: '請求書の明細には、下で選択した品目が使われます。'},
        },
        noItemsFound: '請求書の品目が見つかりません',
        noItemsFoundDescription: 'NetSuite で品目を追加してから、もう一度同期してください。',
        taxPostingAccount: '税金の転記先勘定',
        taxPostingAccountDescription: 'エクスポートした経費の税金はこの勘定科目に転記されます。',
        provincialTaxPostingAccount: '州税の転記先勘定',
        provincialTaxPostingAccountDescription: 'エクスポートした経費の州税はこの勘定科目に転記されます。',
        foreignCurrencyAmount: '外貨の金額をエクスポート',
        foreignCurrencyAmountDescription: '経費レポートでは、各経費が発生した通貨がそのまま使われます。',
        nextOpenPeriod: '次の未締め期間にエクスポート',
        nextOpenPeriodDescription: '締め済みの期間のレポートは、次の未締め期間に入ります。',
    },
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite のデフォルト',
        reimbursementAccount: '精算口座',
        reimbursementAccountDescription: '精算に使う銀行口座を選択してください。NetSuite に支払いが作成されます。',
        collectionAccount: '入金口座',
        collectionAccountDescription: '請求書が支払われると、この口座を使って NetSuite に入金が作成されます。',
        approvalAccount: '買掛金の承認勘定',
        approvalAccountDescription:
            'NetSuite で取引の承認に使う勘定科目を選択してください。精算済みレポートを同期する場合は、請求書の支払いもこの勘定科目で作成されます。',
        expenseReportApproval: '経費レポートの承認レベル',
        expenseReportApprovalDescription: '経費レポートが NetSuite に届いた時点での承認状況です。',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'NetSuite のデフォルト設定'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: '上長のみ承認済み'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: '経理のみ承認済み'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: '上長と経理が承認済み'},
        },
        vendorBillApproval: '仕入先請求書の承認レベル',
        vendorBillApprovalDescription: '仕入先請求書が NetSuite に届いた時点での承認状況です。',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'NetSuite のデフォルト設定'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: '承認待ち'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: '転記を承認済み'},
        },
        journalEntryApproval: '仕訳の承認レベル',
        journalEntryApprovalDescription: '仕訳が NetSuite に届いた時点での承認状況です。',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'NetSuite のデフォルト設定'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: '承認待ち'},
            [JOURNALS.JOURNALS_APPROVED]: {label: '転記を承認済み'},
        },
        customFormID: 'カスタムフォーム ID',
        customFormIDDescription: 'エクスポート用のフォームを設定しないかぎり、Ledgerra は NetSuite の優先フォームを使用します。',
        // The destination is joined to the particle without a space, which suits a Japanese noun:
        // '仕訳' gives '仕訳のフォーム ID'. Pass a translated label here, not the constant that identifies
        // the destination.
        customFormIDOf: ({destination}) => `${destination}のフォーム ID`,
    },
    tokenInput: {
        title: 'NetSuite のセットアップ',
        formSteps: {
            enableTokenAuthentication: {
                title: 'トークンベース認証を有効にする',
                description: `NetSuite で *Setup > Company > Enable Features > SuiteCloud* を開きます。

*Token-based authentication* と *SOAP web services* をオンにして保存します。`,
            },
            installBundle: {
                title: 'Ledgerra パッケージをインストール',
                description: `NetSuite で *Customization > SuiteBundler > Search & Install Bundles* を開きます。

「Ledgerra」を検索し、見つかったパッケージをインストールします。`,
            },
            assignRole: {
                title: 'ユーザーに役割を割り当てる',
                description: `NetSuite で *Lists > Employees* を開き、Ledgerra に接続するユーザーを選択します。

*Access* で *Ledgerra Integration* の役割を追加します。この役割は Web サービスとアクセストークンを使用できます。`,
            },
            createAccessToken: {
                title: 'アクセストークンを作成',
                description: `NetSuite で *Setup > Users/Roles > Access Tokens > New* を開きます。

アプリケーション *Ledgerra* と、前の手順のユーザーと役割を選択して保存します。

*Token ID* と *Token secret* は一度しか表示されません。両方を入力し終えるまで、ページを開いたままにしてください。`,
            },
            enterCredentials: {
                title: 'トークンを入力',
                formInputs: {
                    netSuiteAccountID: 'NetSuite アカウント ID',
                    netSuiteTokenID: 'トークン ID',
                    netSuiteTokenSecret: 'トークンシークレット',
                },
                netSuiteAccountIDDescription: 'NetSuite の *Setup > Company > Company Information* で確認できます。',
            },
        },
    },
};
