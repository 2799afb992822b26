/*
 * Texts for checking an expense before it is created, submitted, shared, split, categorized or
 * invoiced. The button labels include the amount when there is one.
 */
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/** The last page of a new expense, and the steps that only it leads to. */
export const confirmation: TranslationTable['confirmation'] = {
    title: '确认详情',
    categorizeTitle: '为费用分类',
    shareTitle: '分享费用',
    submitTitle: '提交费用',
    position: ({place, total}) => `第 ${place} 项，共 ${total} 项`,
    previousReceipt: '上一张收据',
    nextReceipt: '下一张收据',
    chooseReceiver: '选择接收人',

    // The amount goes between verb and noun, so joinWords receives three parts.
    create: ({amount}) => joinWords('创建', amount, '费用'),
    createSeveral: ({total}) => `创建 ${total} 笔费用`,
    // Without an amount the noun takes its place, so the button still says what is submitted. The
    // ?? operator replaces only null and undefined; an empty string would be passed on.
    submit: ({amount}) => joinWords('提交', amount ?? '费用'),
    // The amount stands inside the phrase here, so a whole second wording replaces it; an empty
    // amount also selects that wording.
    categorize: ({amount}) => (amount ? `为 ${amount} 分类` : '为费用分类'),
    share: ({amount}) => joinWords('分享', amount ?? '费用'),
    split: ({amount}) => joinWords('拆分', amount ?? '费用'),
    splitSeveral: ({total}) => `拆分 ${total} 笔费用`,
    sendInvoice: ({amount}) => joinWords('发送', amount, '发票'),
    removeExpenseTitle: '移除费用',
    removeExpensePrompt: '要移除这张收据吗？其他收据会保留。',

    shares: '分摊',
    shareOf: ({name}) => `${name} 的分摊金额`,
    // The difference is stated in words, so the amount should carry no sign: shares of 110 against
    // a total of 100 use this text with 10, and shares of 90 use sharesUnder.
    sharesOver: ({amount}) => `分摊金额合计比总额多 ${amount}。`,
    sharesUnder: ({amount}) => `分摊金额合计比总额少 ${amount}。`,
    workspaceShare: '工作区应付给您总额的一半。',

    addReceipt: '添加收据',
    lostReceipt: '收据文件已不在此设备上。请重新添加。',
    // Counts only the receipts that were left out because their files are gone from the device.
    lostReceipts: () => ({
        one: '1 个收据文件已不在此设备上，因此未添加。',
        other: (count) => `${count} 个收据文件已不在此设备上，因此未添加。`,
    }),
    unreadablePDF: '无法显示此 PDF。它可能已损坏或设有密码。',
    flaggedWithout: '在添加收据之前，此费用会被标记。',
    taxAmount: '税额',
    destination: '目的地',
    time: '时间',
    perPerson: ({amount}) => `每人 ${amount}`,

    report: '报表',
    createReport: '创建报表',
    removeFromReport: '从报表中移除',
    removeFromReportHint: '保留在您的个人空间中',
    noReports: '没有可选择的未提交报表。',

    companyInfo: '公司信息',
    companyInfoDescription: '您的客户会在此发票及以后的每张发票上看到这些信息。',

    attendeeRequired: '请至少选择一位参与者。',

    workspaceTitle: '确认工作区',
    workspaceDescription: '工作区将收据、类别、费率和报表集中在一起。',
    workspaceName: '工作区名称',
    workspaceCurrency: '默认货币',
    upgrade: '升级',
    reportsUnlocked: '您已成功升级到 Tavrin 方案。现在可以将费用加入报表了！',
};
