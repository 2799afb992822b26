/*
 * Holds the Japanese texts that do not depend on which accounting system is connected: connecting,
 * sync progress, import, export, advanced settings and card reconciliation. Texts that mention the
 * system are functions of connectionName; they pass it to nameConnection and place the result in
 * the sentence, while the rest are plain strings. Sync progress is looked up by stage constant,
 * and the export timing texts come in whole from accountingMethods. Because the same sentence
 * serves each system, a wording change here reaches all of them.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * The stage values become the keys of the stages table, so progress text is found by indexing with
 * the stage that a sync reports. The five connecting stages belong to one system each and can
 * spell out its name; the import and later stages are shared, so their texts name no system.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;
/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    // The accounting page
    connectTitle: '会計ソフトに接続',
    connectDescription:
        'カテゴリ、タグ、税金が自動的にワークスペースに取り込まれ、承認済みのレポートはそのまま帳簿に反映されます。接続できるシステムは一度に1つです。',
    otherSystems: 'その他の連携',
    // The date is inserted as it arrives, with no formatting here, so the caller has to pass
    // display-ready text: '5月3日' gives '最終同期：5月3日'. The case without a date has its own text,
    // neverSynced.
    lastSynced: ({date}) => `最終同期：${date}`,
    neverSynced: 'まだ同期していません',
    syncing: '同期中…',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'QuickBooks Online に接続中…',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'QuickBooks Desktop に接続中…',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Xero に接続中…',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'NetSuite に接続中…',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Sage Intacct に接続中…',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: '勘定科目をインポート中…',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'カテゴリをインポート中…',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: '顧客をインポート中…',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: '従業員をインポート中…',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'タグをインポート中…',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: '税金をインポート中…',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: '仕入先をインポート中…',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: '精算済みレポートを同期中…',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'インポートした内容を保存中…',
        [SYNC_STAGE_NAME.JOB_DONE]: '仕上げています…',
    },
    // The space after the inserted name is part of the text, setting a Latin name apart from the
    // Japanese particle that follows. If nameConnection returns 'Xero', the sentence starts 'Xero
    // にサインインする'.
    signInBlocked: ({connectionName}) => `${nameConnection(connectionName)} にサインインするウィンドウがブラウザにブロックされました。`,
    openSignIn: 'サインインウィンドウを開く',
    twoFactorTitle: '2要素認証',
    // The order in this sentence matters: two-factor authentication has to be set up first, and
    // connecting comes after it.
    twoFactorPrompt: ({connectionName}) => `${nameConnection(connectionName)} には2要素認証が必要です。先に設定してから接続してください。`,
    twoFactorEnable: '有効にする',
    notNow: '今はしない',

    // Rows and values that all have
    advanced: '詳細設定',
    organization: '組織',
    subsidiary: '子会社',
    entity: 'エンティティ',
    cardReconciliation: 'カードの照合',
    export: 'エクスポート',
    import: 'インポート',
    imported: 'インポート済み',
    importedFrom: ({connectionName}) => `${nameConnection(connectionName)} からインポート`,
    notConfigured: '未設定',
    off: 'オフ',
    on: 'オン',

    // Import
    importDescription: ({connectionName}) => `${nameConnection(connectionName)} から Ledgerra にインポートするコード設定を選択してください。`,
    // Accounts arrive as categories, which is why the switch texts that follow speak of enabled
    // categories and not of accounts.
    accountsDescription: ({connectionName}) => `${nameConnection(connectionName)} の勘定科目表は、カテゴリとして Ledgerra にインポートされます。`,
    accountsSwitchTitle: '新しい勘定科目を有効なカテゴリとしてインポート',
    accountsSwitchDescription: '有効なカテゴリは、メンバーが経費を作成するときに選択できます。',
    classes: 'クラス',
    customers: '顧客/プロジェクト',
    items: '品目',
    locations: '場所',
    taxes: '税金',
    // This sentence and the next three differ only in the noun for what is imported, so a change
    // of wording has to be made in all four to keep the rows alike.
    classesDescription: ({connectionName}) => `${nameConnection(connectionName)} のクラスを Ledgerra でどのように扱うかを選択してください。`,
    customersDescription: ({connectionName}) => `${nameConnection(connectionName)} の顧客/プロジェクトを Ledgerra でどのように扱うかを選択してください。`,
    locationsDescription: ({connectionName}) => `${nameConnection(connectionName)} の場所を Ledgerra でどのように扱うかを選択してください。`,
    taxesDescription: ({connectionName}) => `${nameConnection(connectionName)} の税金を Ledgerra でどのように扱うかを選択してください。`,
    displayedAs: '表示方法',
    displayedAsValues: {
        TAG: {label: 'タグ', description: '明細単位'},
        REPORT_FIELD: {label: 'レポートフィールド', description: 'レポート単位'},
    },

    // Export
    exportDescription: ({connectionName}) => `Ledgerra のデータを ${nameConnection(connectionName)} にエクスポートする方法を設定します。`,
    preferredExporter: '優先エクスポート担当者',
    preferredExporterNote:
        '優先エクスポート担当者にはワークスペースの管理者なら誰でも指定できますが、ドメイン設定で会社カードごとに異なるエクスポート先の勘定科目を設定する場合は、ドメイン管理者である必要があります。',
    preferredExporterSubNote: '設定すると、優先エクスポート担当者のアカウントにエクスポート対象のレポートが表示されます。',
    exportDate: 'エクスポート日',
    exportDateDescription: ({connectionName}) => `レポートを ${nameConnection(connectionName)} にエクスポートするときに、この日付を使用します。`,
    exportDateValues: {
        LAST_EXPENSE: {label: '最後の経費の日付', description: () => 'レポート内の最も新しい経費の日付です。'},
        EXPORTED: {
            label: 'エクスポート日',
            // Only this date needs the system's name. The descriptions of its two siblings are
            // still functions, so a caller can call description with the same argument whichever
            // date is selected.
            description: ({connectionName}) => `レポートを ${nameConnection(connectionName)} にエクスポートした日付です。`,
        },
        SUBMITTED: {label: '提出日', description: () => 'レポートが承認のために提出された日付です。'},
    },
    outOfPocketExpenses: '立替経費',
    outOfPocketExpensesDescription: ({connectionName}) => `立替経費を ${nameConnection(connectionName)} にエクスポートする方法を設定します。`,
    companyCards: '会社カードの経費',
    companyCardsDescription: ({connectionName}) => `会社カードでの購入を ${nameConnection(connectionName)} にエクスポートする方法を設定します。`,
    exportAs: 'エクスポート形式',
    cardAccountsNote: '会社カードごとに、個別のエクスポート先の勘定科目を設定できます。',
    cardAccountsLink: '会社カードへ移動',
    defaultVendor: 'デフォルトの仕入先',
    defaultVendorDescription: 'エクスポート時にすべてのクレジットカード取引に適用するデフォルトの仕入先を設定します。',
    chooseExportFirst: '先にエクスポート形式を選択してください',
    chooseExportFirstDescription: '選択できる勘定科目は、エクスポート形式によって異なります。',
    noAccountsFound: '勘定科目が見つかりません',
    // The two steps must stay in this order: the account is added in the accounting system, and
    // another sync then brings it over. The vendor text below follows the same pattern.
    noAccountsFoundDescription: ({connectionName}) => `${nameConnection(connectionName)} で勘定科目を追加してから、もう一度同期してください。`,
    noVendorsFound: '仕入先が見つかりません',
    noVendorsFoundDescription: ({connectionName}) => `${nameConnection(connectionName)} で仕入先を追加してから、もう一度同期してください。`,

    // Advanced
    accountingMethods,
    inviteEmployees: '従業員を招待',
    inviteEmployeesDescription: ({connectionName}) =>
        `${nameConnection(connectionName)} の従業員レコードをインポートし、従業員をこのワークスペースに招待します。`,
    createEntities: 'エンティティを自動作成',
    createEntitiesDescription: ({connectionName}) => `仕入先がまだない場合、Ledgerra が ${nameConnection(connectionName)} に自動的に作成します。`,
    syncReimbursedReports: '精算済みレポートを同期',
    // The word '下の' points at an account shown below this text, so the sentence is only right
    // while the account row stays underneath the switch.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Ledgerra ACH でレポートが支払われるたびに、対応する請求書の支払いが下の ${nameConnection(connectionName)} の口座に作成されます。`,
    billPaymentAccount: '請求書の支払口座',
    // '請求書' stands both for bills to be paid and for invoices to be collected. Here '支払元' and
    // '支払い' mark money going out; the invoice text below uses '入金先' and '入金' for money coming in.
    // Keep those words apart, or the two account rows can no longer be told from each other.
    billPaymentAccountDescription: ({connectionName}) => `請求書の支払元を選択してください。${nameConnection(connectionName)} に支払いが作成されます。`,
    invoiceCollectionsAccount: '請求書の入金口座',
    invoiceCollectionsAccountDescription: ({connectionName}) => `請求書の入金先を選択してください。${nameConnection(connectionName)} に入金が作成されます。`,

    // Card reconciliation
    reconciliation: {
        description: ({connectionName}) => `Ledgerra Card の決済を、そのつど ${nameConnection(connectionName)} と照合します。`,
        switchTitle: '継続的な照合',
        switchDescription: 'カードを毎日決済し、各支払いがエクスポートした金額と一致するようにします。',
        account: '照合用の口座',
        accountNote: 'Ledgerra Card の請求も同じ口座から支払われます。',
        noAccounts: '銀行口座が見つかりません',
        noAccountsDescription: '先にワークスペースに法人口座を追加してください。',
    },
};
