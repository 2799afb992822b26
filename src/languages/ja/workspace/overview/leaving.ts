import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} とその設定は、すべてのメンバーから削除されます。チャットとレポートは閲覧専用として残ります。`,
    openReports: ({count, amount}) => ({
        one: `承認または支払いが済んでいないレポートが1件（${amount}）あります。提出者に戻され、ここでは支払えなくなります。`,
        other: `承認または支払いが済んでいないレポートが${count}件（合計${amount}）あります。それぞれの提出者に戻され、ここでは支払えなくなります。`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `未払いの請求書が1件（${amount}）あります。このワークスペースを削除すると、ここでは誰も支払えなくなります。`,
        other: `未払いの請求書が${count}件（合計${amount}）あります。このワークスペースを削除すると、ここでは誰も支払えなくなります。`,
    }),
    ledgerraCards: ({count}) => ({one: 'Ledgerra Cardが1枚無効化されます。', other: `Ledgerra Cardが${count}枚無効化されます。`}),
    bankCards: ({count}) => ({
        one: '法人カード1枚の割り当てが解除されます。銀行に利用停止を依頼してください。',
        other: `法人カード${count}枚の割り当てが解除されます。銀行に利用停止を依頼してください。`,
    }),
    refused: ({name}) => `${name} は削除されませんでした`,
};
export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} を退出`,
};
