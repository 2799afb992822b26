import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'データをインポートする Xero の組織を選択してください。',
    noOrganizationsFound: '組織が見つかりません',
    noOrganizationsFoundDescription: 'Xero で組織を追加してから、もう一度同期してください。',

    // Import
    trackingCategories: 'トラッキングカテゴリ',
    trackingCategoriesDescription: 'Xero のトラッキングカテゴリを Ledgerra でどのように扱うかを選択してください。',
    mapTrackingCategoryTo: (categoryName) => `${categoryName} のインポート形式`,
    mapTrackingCategoryToDescription: (categoryName) => `経費の分類時に ${categoryName} を表示する場所を選択してください。`,
    trackingCategoriesOptions: {
        DEFAULT: 'Xero の連絡先デフォルト',
        TAG: 'タグ',
        REPORT_FIELD: 'レポートフィールド',
    },
    customers: '顧客に再請求',
    customersDescription: 'Ledgerra で顧客に再請求するかどうかを選択してください。Xero の顧客の連絡先を経費にタグ付けできます。',

    // Export
    purchaseBillDate: '購入請求書の日付',
    purchaseBillStatus: '購入請求書のステータス',
    purchaseBillStatusDescription: '立替経費は、このステータスの購入請求書としてエクスポートされます。',
    purchaseBillStatuses: {
        DRAFT: '下書き',
        AWAITING_APPROVAL: '承認待ち',
        AWAITING_PAYMENT: '支払い待ち',
    },
    bankAccount: 'Xero の銀行口座',
    bankAccountDescription: '会社カードの経費は、銀行取引としてこの口座に転記されます。',
};
