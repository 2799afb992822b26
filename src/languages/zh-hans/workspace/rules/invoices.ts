import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: '银行账户',
    bankAccountsSubtitle: '客户的付款会进入正在使用的账户。',
    companyName: '公司名称',
    companyWebsite: '公司网站',
    inUse: '使用中',
    invoiceBalance: '发票余额',
    invoiceBalanceSubtitle: '客户已支付的发票款项。',
    invoicingDetails: '发票信息',
    invoicingDetailsDescription: '您的客户会在每张发票上看到这些信息。',
    noBankAccounts: '您还没有银行账户。',
    sendFrom: '发送方',
    useForInvoices: '用于发票',
    paymentMethods: {
        chooseInvoiceMethod: '请在下方选择付款方式：',
        personal: '个人',
    },
};
