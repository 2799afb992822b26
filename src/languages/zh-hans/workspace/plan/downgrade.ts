import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: '降级',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `从 ${date} 的下一张账单开始，每位${isPerMember ? '成员' : '活跃成员'}每月的价格为 ${newPrice}，而不是 ${oldPrice}。`,
    newTotal: ({count, total}) => ({
        one: `税前合计 ${total}。`,
        other: `您的 ${count} 名成员税前合计 ${total}。`,
    }),
    feeds: {
        title: '请先移除卡片数据源',
        prompt: 'Tavrin 方案只包含一个公司卡数据源。请先移除其他数据源，然后再降级。',
        show: '显示卡片数据源',
    },
    commonFeatures: {
        title: '降级到 Tavrin 方案',
        note: '如果降级，您将无法再使用以下功能及更多功能：',
        benefits: {
            note: '要查看各方案的完整对比，请访问我们的',
            pricingPage: '定价页面',
            confirm: '您确定要降级并移除您的配置吗？',
            warning: '此操作无法撤销。',
            benefit1: '会计连接（QuickBooks Online 和 Xero 除外）',
            benefit2: '智能费用规则',
            benefit3: '多级审批流程',
            benefit4: '增强的安全控制',
            headsUp: '请注意！',
            multiWorkspaceNote: '您需要在首次月付之前将所有工作区降级，才能以 Tavrin 价格开始订阅。请点击',
            selectStep: '> 选择每个工作区 > 将方案类型更改为',
        },
    },
    completed: {
        headline: '您的工作区已降级',
        description: '您还有其他工作区使用 Vorrant 方案。要按 Tavrin 价格计费，必须将所有工作区降级。',
        gotIt: '知道了，谢谢',
    },
};
