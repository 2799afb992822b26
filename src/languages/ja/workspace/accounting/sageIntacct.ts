import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: '優先エクスポート担当者',
    taxSolution: '税ソリューション',
    notConfigured: '未設定',
    exportDate: {
        label: 'エクスポート日',
        description: 'レポートを Sage Intacct にエクスポートするときに、この日付を使用します。',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: '最後の経費の日付',
                description: 'レポート内の最も新しい経費の日付です。',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'エクスポート日',
                description: 'レポートを Sage Intacct にエクスポートした日付です。',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: '提出日',
                description: 'レポートが承認のために提出された日付です。',
            },
        },
    },
    reimbursableExpenses: {
        description: '立替経費を Sage Intacct にエクスポートする方法を設定します。',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: '経費レポート',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: '仕入先請求書',
        },
    },
    nonReimbursableExpenses: {
        description: '会社カードでの購入を Sage Intacct にエクスポートする方法を設定します。',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'クレジットカード',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: '仕入先請求書',
        },
    },
    creditCardAccount: 'クレジットカード口座',
    defaultVendor: 'デフォルトの仕入先',
    defaultVendorDescription: (isReimbursable) =>
        `Sage Intacct に一致する仕入先がない${isReimbursable ? '' : '非'}精算対象経費に適用する、デフォルトの仕入先を設定します。`,
    exportDescription: 'Ledgerra のデータを Sage Intacct にエクスポートする方法を設定します。',
    exportPreferredExporterNote:
        '優先エクスポート担当者にはワークスペースの管理者なら誰でも指定できますが、ドメイン設定で会社カードごとに異なるエクスポート先の勘定科目を設定する場合は、ドメイン管理者である必要があります。',
    exportPreferredExporterSubNote: '設定すると、優先エクスポート担当者のアカウントにエクスポート対象のレポートが表示されます。',
    noAccountsFound: '勘定科目が見つかりません',
    noAccountsFoundDescription: 'Sage Intacct で勘定科目を追加してから、もう一度同期してください',
    autoSync: '自動同期',
    autoSyncDescription: 'Ledgerra は毎日自動的に Sage Intacct と同期します。',
    inviteEmployees: '従業員を招待',
    inviteEmployeesDescription:
        'Sage Intacct の従業員レコードをインポートし、従業員をこのワークスペースに招待します。承認ワークフローは、デフォルトで上長の承認になります。メンバーページでさらに詳しく設定できます。',
    syncReimbursedReports: '精算済みレポートを同期',
    syncReimbursedReportsDescription: 'Ledgerra ACH でレポートが支払われるたびに、対応する請求書の支払いが下の Sage Intacct の口座に作成されます。',
    paymentAccount: 'Sage Intacct の支払口座',
    accountingMethods,
};
