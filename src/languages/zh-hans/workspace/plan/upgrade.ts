import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = '每位成员每月。';
const PER_ACTIVE_MEMBER = '每位活跃成员每月。';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: '每日津贴',
        description: '每日津贴可让员工出差时的日常开支合规且可预测。您可以使用自定义标准、默认类别，以及目的地和子费率等更细致的功能。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('每日津贴仅在 Vorrant 方案中可用，起价为'),
    },
    travel: {
        title: '差旅',
        description: 'Ledgerra Travel 是全新的企业差旅预订和管理平台，成员可以预订住宿、机票、交通等。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Travel 可在 Tavrin 方案中使用，起价为'),
    },
    categories: {
        title: '类别',
        description: '类别可显示资金的去向。使用工作区自带的类别，或添加您自己的类别。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('类别可在 Tavrin 方案中使用，起价为'),
    },
    reports: {
        title: '报表',
        description: '报表可将费用分组，便于跟踪和整理。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('报表可在 Tavrin 方案中使用，起价为'),
    },
    multiLevelTags: {
        title: '多级标签',
        description:
            '多级标签可帮助您更精确地跟踪费用。为每个明细项分配多个标签（例如部门、客户或成本中心），完整记录每笔费用的背景，从而实现更详细的报表、审批流程和会计导出。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('多级标签仅在 Vorrant 方案中提供，起价为'),
    },
    distanceRates: {
        title: '距离费率',
        description: '创建和管理您自己的费率，以英里或公里记录，并为里程费用设置默认类别。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('里程费率可在 Tavrin 方案中使用，起价为'),
    },
    auditor: {
        title: '审核员',
        description: '审核员可以只读方式查看所有报表，便于全面了解情况并监督合规。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('审核员仅在 Vorrant 方案中提供，起价为'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: '多级审批',
        description: '多级审批是一项工作流工具，适合在报销之前需要多人审批报表的公司。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('多级审批仅适用于 Vorrant 方案，起价为'),
    },
    reportFields: {
        title: '报表字段',
        description: '报表字段用于填写报表级别的详细信息，与单笔费用的标签不同。这些信息可以包括具体的项目名称、出差行程、地点等。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('报表字段仅在 Vorrant 方案中提供，起价为'),
    },
    policyPreventMemberChangingTitle: {
        title: '锁定报表标题',
        description: '让报表标题保持您设置的格式，成员无法更改。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('锁定报表标题仅在 Vorrant 方案中提供，起价为'),
    },
    preventSelfApproval: {
        title: '禁止自我审批',
        description: '确保每份报表在付款前都由其他人审核。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('禁止自我审批仅在 Vorrant 方案中提供，起价为'),
    },
    autoApproveCompliantReports: {
        title: '自动批准',
        description: '自动批准符合所有规则的报表，金额上限由您决定。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('自动批准仅在 Vorrant 方案中提供，起价为'),
    },
    autoPayApprovedReports: {
        title: '自动付款',
        description: '自动支付已批准的报表，金额上限由您决定。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('自动付款仅在 Vorrant 方案中提供，起价为'),
    },
    rules: {
        title: '规则',
        description: '规则在后台运行，控制您的支出，让您无需为小事操心。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('规则仅在 Vorrant 方案中提供，起价为'),
    },
    approvals: {
        title: '审批',
        description: '无论您是想增加一层审批，还是只想让大额费用多一个人把关，审批功能都能满足需求。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('审批可在 Tavrin 方案中使用，起价为'),
    },
    glCodes: {
        title: '总账代码',
        description: '为类别和标签添加总账代码，轻松将费用导出到会计和工资系统。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('总账代码仅在 Vorrant 方案中提供，起价为'),
    },
    glAndPayrollCodes: {
        title: '总账代码和工资代码',
        description: '为类别添加总账代码和工资代码，轻松将费用导出到会计和工资系统。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('总账代码和工资代码仅在 Vorrant 方案中提供，起价为'),
    },
    taxCodes: {
        title: '税码',
        description: '为税费添加税码，轻松将费用导出到会计和工资系统。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('税码仅在 Vorrant 方案中提供，起价为'),
    },
    companyCards: {
        title: '不限数量的公司卡',
        description: '需要添加更多卡片数据源？解锁不限数量的公司卡，同步所有主要发卡机构的交易。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('不限数量的公司卡仅在 Vorrant 方案中提供，起价为'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: '通过 QuickBooks Desktop 集成实现自动同步，减少手动输入。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop 仅在 Vorrant 方案中提供，起价为'),
    },
    netsuite: {
        title: 'NetSuite',
        description: '通过 NetSuite 集成实现自动同步，减少手动输入。获取包括项目和客户在内的深入、实时的财务洞察。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite 仅在 Vorrant 方案中提供，起价为'),
    },
    intacct: {
        title: 'Sage Intacct',
        description: '通过 Sage Intacct 集成实现自动同步，减少手动输入。使用您自己的维度获取深入、实时的财务洞察。',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct 仅在 Vorrant 方案中提供，起价为'),
    },
    completed: {
        headline: '您的工作区已升级！',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>您已成功将 ${policyName} 升级到 Vorrant 方案！<a href="${subscriptionLink}">查看您的订阅</a>以了解详情。</centered-text>`,
        categorizeMessage: '您已成功升级到 Tavrin 方案。现在可以为费用分类了！',
        travelMessage: '您已成功升级到 Tavrin 方案。现在可以开始预订和管理差旅了！',
        distanceRateMessage: '您已成功升级到 Tavrin 方案。现在可以更改距离费率了！',
        gotIt: '知道了，谢谢',
        createdWorkspace: '您已创建工作区！',
    },
    commonFeatures: {
        title: '升级到 Vorrant 方案',
        note: '解锁我们最强大的功能，包括：',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Vorrant 方案的起价为 <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}<a href="${learnMoreMethodsRoute}">详细了解</a>我们的方案和定价。</muted-text>`,
            benefit1: '高级会计连接（NetSuite、Sage Intacct 等）',
            benefit2: '智能费用规则',
            benefit3: '多级审批流程',
            benefit4: '增强的安全控制',
            toUpgrade: '要升级，请点击',
            selectWorkspace: '，选择一个工作区，然后将方案类型更改为',
        },
        upgradeWorkspaceWarning: '无法升级工作区',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: '您的公司限制创建工作区。请联系管理员寻求帮助。',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) => html`<muted-text>升级以使用此功能，或<a href="${subscriptionLink}">详细了解</a>我们的方案和定价。</muted-text>`,
    upgradeToUnlock: '解锁此功能',
    nextBill: (date) => `新价格从 ${date} 的下一张账单开始生效。`,
};
