/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = '启用税费时无法使用分录。请选择其他导出选项。';
export const CREDIT_CARD_MATCHING =
    '我们会自动将信用卡交易中的商户名称与 QuickBooks 中对应的供应商进行匹配。如果不存在相应的供应商，我们将创建一个名为“Credit Card Misc.”的供应商以进行关联。';
/**
 * States two date rules: the bill takes the date of the last expense, and a closed period moves it
 * to the first day of the next open one.
 */
export const VENDOR_BILL =
    '我们会为每份 Ledgerra 报告创建一张逐项列明的供应商账单，日期为最后一笔费用的日期，并将其添加到账下方的账户中。如果当前期间已结账，我们将记入下一个未结期间的第一天。';
export const VENDOR_BILL_LOCATIONS_ERROR = '启用地点时无法使用供应商账单。请选择其他导出选项。';
export const CHECK_LOCATIONS_ERROR = '启用地点后无法使用支票功能。请选择其他导出选项。';
export const VENDOR_ACCOUNT = '选择一个供应商，应用于所有信用卡交易。';
