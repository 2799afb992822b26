/*
 * Supplies the Japanese texts on a workspace's invoicing: where customers' payments arrive, what
 * they have paid and which sender details they see. The entries are fixed strings, so nothing is
 * computed when one is read.
 */
import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: '銀行口座',
    bankAccountsSubtitle: '顧客からの支払いは、使用中の口座に入金されます。',
    companyName: '会社名',
    companyWebsite: '会社の Web サイト',
    inUse: '使用中',
    invoiceBalance: '請求書の残高',
    invoiceBalanceSubtitle: '顧客が請求書に対して支払った金額です。',
    invoicingDetails: '請求元の情報',
    invoicingDetailsDescription: 'この情報は、各請求書で顧客に表示されます。',
    noBankAccounts: '銀行口座はまだありません。',
    sendFrom: '送信元',
    useForInvoices: '請求書に使用',
    paymentMethods: {
        chooseInvoiceMethod: '支払い方法を選択してください：',
        personal: '個人',
    },
};
