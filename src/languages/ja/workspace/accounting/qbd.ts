/*
 * Holds the Japanese texts for QuickBooks Desktop: export, import, advanced settings and the
 * set-up that must start on the computer with the company file. The system's name is written into
 * the sentences, so nearly all entries are plain strings. The accounts table gathers the names,
 * descriptions and errors of the export types under keys built from constants. Several of its
 * texts come from the quickbooks module and are also used for QuickBooks Online, as is
 * accountingMethods, so editing those changes both systems.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * In the accounts table the bare type value is the key of its name, and the same value with
 * 'Description', 'AccountDescription' or 'Error' added is the key of a related text. A caller can
 * therefore build the key from the selected type. Not every type has every suffix: JOURNAL_ENTRY
 * has a name and an error there, but no description, so such a lookup gives undefined. A new
 * export type needs its suffixed entries added along with its name.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Keys from this set and from REIMBURSABLE land in one flat accounts object, so where two of them
 * have equal values the later entry replaces the earlier one. The suffixed keys are marked 'as
 * const' to keep their literal type; as plain strings they would no longer be checked as the
 * particular keys of the translation table. CREDIT_CARD, taken from this set, has a name and both
 * descriptions but no error text.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;
/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: '立替経費を QuickBooks Desktop にエクスポートする方法を設定します。',
    exportOutOfPocketExpensesCheckToggle: '小切手を「後で印刷」にする',
    exportDescription: 'Ledgerra のデータを QuickBooks Desktop にエクスポートする方法を設定します。',
    date: 'エクスポート日',
    exportInvoices: '請求書のエクスポート先',
    exportLedgerraCard: 'Ledgerra Card の取引のエクスポート形式',
    account: '勘定科目',
    accountDescription: '仕訳の転記先を選択してください。',
    accountsPayable: '買掛金',
    accountsPayableDescription: '仕入先請求書の作成先を選択してください。',
    bankAccount: '銀行口座',
    notConfigured: '未設定',
    bankAccountDescription: '小切手の振出元を選択してください。',
    creditCardAccount: 'クレジットカード口座',
    exportDate: {
        label: 'エクスポート日',
        description: 'レポートを QuickBooks Desktop にエクスポートするときに、この日付を使用します。',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: '最後の経費の日付',
                description: 'レポート内の最も新しい経費の日付です。',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'エクスポート日',
                description: 'レポートを QuickBooks Desktop にエクスポートした日付です。',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: '提出日',
                description: 'レポートが承認のために提出された日付です。',
            },
        },
    },
    exportCheckDescription: '各 Ledgerra レポートの明細付き小切手を作成し、下の銀行口座から送付します。',
    exportJournalEntryDescription: '各 Ledgerra レポートの明細付き仕訳を作成し、下の勘定科目に転記します。',
    exportVendorBillDescription:
        '各 Ledgerra レポートの明細付き仕入先請求書を作成し、下の勘定科目に追加します。この期間が締め済みの場合は、次の未締め期間の1日に転記します。',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop は、仕訳のエクスポートでは税金に対応していません。ワークスペースで税金が有効になっているため、このエクスポート方法は利用できません。',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'クレジットカード',
        [REIMBURSABLE.VENDOR_BILL]: '仕入先請求書',
        [REIMBURSABLE.JOURNAL_ENTRY]: '仕訳',
        [REIMBURSABLE.CHECK]: '小切手',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]: '各 Ledgerra レポートの明細付き小切手を作成し、下の銀行口座から送付します。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'クレジットカード取引のエクスポート先を選択してください。',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: '小切手の振出元を選択してください。',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: '勘定科目が見つかりません',
    noAccountsFoundDescription: 'QuickBooks Desktop で勘定科目を追加してから、もう一度同期してください',
    qbdSetup: 'QuickBooks Desktop のセットアップ',
    requiredSetupDevice: {
        title: 'このデバイスからは接続できません',
        body1: 'この接続は、QuickBooks Desktop の会社ファイルがあるコンピューターから設定する必要があります。',
        body2: '一度接続すると、どこからでも同期とエクスポートができます。',
    },
    showSetupLink: 'セットアップリンクを表示',
    setupPage: {
        title: 'このリンクを開いて接続',
        body: 'セットアップを完了するには、QuickBooks Desktop が動作しているコンピューターで次のリンクを開いてください。',
        setupErrorTitle: '問題が発生しました',
        // The only text in this table that is a function and carries markup, so it must be shown
        // by a renderer that knows the muted and centered text tags as well as links. The given
        // link goes into the anchor's href as its target, and the anchor's wording is fixed here;
        // the caller has to supply a complete, usable target, since an empty one would leave a
        // link that leads nowhere useful.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>現在、QuickBooks Desktop との接続が機能していません。後でもう一度お試しください。問題が解決しない場合は、<a href="${dovettaLink}">Dovetta へお問い合わせください</a>。</centered-text></muted-text>`,
    },
    importDescription: 'QuickBooks Desktop から Ledgerra にインポートするコード設定を選択してください。',
    classes: 'クラス',
    items: '品目',
    customers: '顧客/プロジェクト',
    exportCompanyCardsDescription: '会社カードでの購入を QuickBooks Desktop にエクスポートする方法を設定します。',
    defaultVendorDescription: 'エクスポート時にすべてのクレジットカード取引に適用するデフォルトの仕入先を設定します。',
    accountsDescription: 'QuickBooks Desktop の勘定科目表は、カテゴリとして Ledgerra にインポートされます。',
    accountsSwitchTitle: '新しい勘定科目を有効なカテゴリと無効なカテゴリのどちらとしてインポートするかを選択してください。',
    accountsSwitchDescription: '有効なカテゴリは、メンバーが経費を作成するときに選択できます。',
    classesDescription: 'QuickBooks Desktop のクラスを Ledgerra でどのように扱うかを選択してください。',
    tagsDisplayedAsDescription: '明細単位',
    reportFieldsDisplayedAsDescription: 'レポート単位',
    customersDescription: 'QuickBooks Desktop の顧客/プロジェクトを Ledgerra でどのように扱うかを選択してください。',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra は毎日自動的に QuickBooks Desktop と同期します。',
        createEntities: 'エンティティを自動作成',
        createEntitiesDescription: '仕入先がまだない場合、Ledgerra が QuickBooks Desktop に自動的に作成します。',
    },
    itemsDescription: 'QuickBooks Desktop の品目を Ledgerra でどのように扱うかを選択してください。',
    accountingMethods,
};
