/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = '税金が有効な場合、仕訳は利用できません。別のエクスポート方法を選択してください。';
export const CREDIT_CARD_MATCHING =
    'クレジットカード取引の支払先名を、QuickBooks の該当する仕入先と自動的に照合します。仕入先がない場合は、関連付け用に「Credit Card Misc.」という仕入先を作成します。';
export const VENDOR_BILL =
    '各 Ledgerra レポートについて、最後の経費の日付で明細付き仕入先請求書を作成し、下の勘定科目に追加します。この期間が締め済みの場合は、次の未締め期間の1日に転記します。';
export const VENDOR_BILL_LOCATIONS_ERROR = '場所が有効な場合、仕入先請求書は利用できません。別のエクスポート方法を選択してください。';
export const CHECK_LOCATIONS_ERROR = '場所が有効な場合、小切手は利用できません。別のエクスポート方法を選択してください。';
export const VENDOR_ACCOUNT = 'すべてのクレジットカード取引に適用する仕入先を選択してください。';
