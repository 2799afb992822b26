/*
 * Holds the Japanese texts for Sage Intacct: the steps before connecting, the choice of entity,
 * the import of dimensions and the handling of user-defined dimensions. Most entries are plain
 * strings, since the system is fixed and can be written into the sentence. Names of the standard
 * mappings are keyed by the constants in SAGE_INTACCT_CONFIG.MAPPINGS, both in a table and in a
 * function with a fallback.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Sage Intacct のセットアップ',
    prerequisitesTitle: '接続する前に…',
    downloadLedgerraPackage: 'Sage Intacct 用の Ledgerra パッケージをダウンロード',
    followSteps: '「Sage Intacct への接続」ガイドの手順に従う',
    enterCredentials: 'Sage Intacct の認証情報を入力',
    entity: 'エンティティ',
    entityDescription: 'ワークスペースの帳簿に使うエンティティを選択してください。',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: '部門',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'クラス',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: '場所',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: '顧客',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'プロジェクト（ジョブ）',
    },
    noTaxSolutions: '税ソリューションが見つかりません',
    noTaxSolutionsDescription: 'Sage Intacct で税ソリューションを追加してから、もう一度同期してください。',
    noDimensionsDescription: '会社が Sage Intacct で定義したディメンションを、経費やレポートで選択できます。',
    employeeDefault: 'Sage Intacct の従業員デフォルト',
    employeeDefaultDescription: '従業員にデフォルトの部門がある場合、Sage Intacct でその経費に適用されます。',
    displayedAsTagDescription: '部門は、従業員のレポート内の経費ごとに選択できます。',
    displayedAsReportFieldDescription: '選択した部門は、従業員のレポート内のすべての経費に適用されます。',
    // Unlike its neighbours this text carries markup, so it has to be rendered as HTML; shown as
    // plain text, the tags around the mapping's name would be visible. The name is expected in
    // Japanese, for example '部門'.
    toggleImportTitle: ({mappingTitle}) => html`Ledgerra で Sage Intacct の <strong>${mappingTitle}</strong> をどのように扱うかを選択してください。`,
    expenseTypes: '経費の種類',
    expenseTypesDescription: 'Sage Intacct の経費の種類は、カテゴリとして Ledgerra にインポートされます。',
    accountTypesDescription: 'Sage Intacct の勘定科目表は、カテゴリとして Ledgerra にインポートされます。',
    importTaxDescription: 'Sage Intacct から仕入税率をインポートします。',
    userDefinedDimensions: 'ユーザー定義ディメンション',
    addUserDefinedDimension: 'ユーザー定義ディメンションを追加',
    integrationName: '連携名',
    dimensionExists: 'この名前のディメンションはすでに存在します。',
    removeDimension: 'ユーザー定義ディメンションを削除',
    removeDimensionPrompt: 'このユーザー定義ディメンションを削除してもよろしいですか？',
    userDefinedDimension: 'ユーザー定義ディメンション',
    addAUserDefinedDimension: 'ユーザー定義ディメンションを追加',
    detailedInstructionsLink: '詳しい手順を見る',
    detailedInstructionsRestOfSentence: '（ユーザー定義ディメンションの追加について）',
    // Both forms are returned and the caller picks one by count. The singular has its number
    // written in, while the other form inserts it: 3 gives '3 件のUDDを追加しました'.
    userDimensionsAdded: () => ({one: 'UDDを1件追加しました', other: (count: number) => `${count} 件のUDDを追加しました`}),
    // Returns the same five names that mappingNames holds, so a renamed mapping has to be changed
    // in both places.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return '部門';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'クラス';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return '場所';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return '顧客';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'プロジェクト（ジョブ）';
            // Any other mappingName gets a generic word, so a sentence built from the result still
            // reads properly, where a lookup in mappingNames would give undefined.
            default:
                return 'マッピング';
        }
    },
};
