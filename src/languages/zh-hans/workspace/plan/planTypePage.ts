import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: '适合希望实现流程自动化的团队。',
        },
        corporate: {
            label: 'Vorrant',
            description: '适合有高级需求的组织。',
        },
    },
    description: '选择适合你的方案。有关功能和价格的详细列表，请查看我们的',
    subscriptionLink: '计划类型和定价帮助页面',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => ({
        one: `您已在 Vorrant 方案中承诺为 1 位活跃成员订阅服务，直到您的年度订阅在 ${date} 结束。自 ${date} 起，您可以通过停用自动续订来切换到按使用量付费订阅并降级至 Tavrin 方案`,
        other: `您已在 Vorrant 方案中承诺为 ${count} 位活跃成员订阅服务，直到您的年度订阅在 ${date} 结束。自 ${date} 起，您可以通过在 中停用自动续订来切换到按使用量付费订阅并降级至 Tavrin 方案。`,
    }),
    subscriptions: '订阅',
    refused: '无法更改方案。请重试。',
};
