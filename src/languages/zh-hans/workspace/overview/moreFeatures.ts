/*
 * Gives the Chinese wording for the page that switches workspace features on and off, with a title
 * and subtitle for each section and feature. Features whose switching off changes existing data or
 * behaviour carry a disablePrompt, which goes with the shared disableTitle and disable button.
 * When a feature can't be switched off, the texts under locked give the reason and the step that
 * frees it. Travel also has texts for two stages, before and after a request is sent.
 */
import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: '更多功能',
    subtitle: '启用您公司需要的功能。每项功能都会在菜单中有自己的页面。',
    spendSection: {title: '支出', subtitle: '成员的消费和报销方式。'},
    organizeSection: {title: '整理', subtitle: '在账簿中区分费用的方式。'},
    manageSection: {title: '管理', subtitle: '由谁审批和付款，以及需要核查的内容。'},
    integrateSection: {title: '连接', subtitle: '与此工作区配合使用的服务。'},
    // Takes the plan's display name and adds 方案 after it.
    needsPlan: ({plan}) => `${plan} 方案`,
    categories: {
        title: '类别',
        subtitle: '按用途为支出分类。',
        disablePrompt: '所有类别都将停用。再次开启时，所有类别都会启用，包括您之前单独停用的类别。',
    },
    companyCards: {
        title: '公司卡',
        subtitle: '导入您公司已有卡片的消费。',
        error: {feedNameRequired: '请输入卡片数据源的名称。'},
    },
    connections: {title: '会计', subtitle: '让您的会计系统保持最新。'},
    distanceRates: {
        title: '距离费率',
        subtitle: '设置每英里或每公里的报销金额。',
        disablePrompt: '只有第一个费率会保持启用。使用其他费率的费用将被标记。',
    },
    invoices: {title: '发票', subtitle: '发送发票并收款。'},
    ledgerraCard: {title: 'Ledgerra Card', subtitle: '发放可单独设置限额的卡片。'},
    perDiem: {title: '每日津贴', subtitle: '为出差的每一天支付固定金额。'},
    receiptPartners: {title: '收据合作伙伴', subtitle: '从成员使用的服务获取收据。'},
    reportFields: {title: '报表字段', subtitle: '要求每份报表提供费用以外的信息。'},
    rules: {
        title: '规则',
        subtitle: '设置限额，并据此检查费用。',
        disablePrompt: '金额、收据和费用期限的限制将被移除。成员可以自我审批，新的现金费用将予以报销，报表也不再发送给类别的审批人。',
    },
    tags: {
        title: '标签',
        subtitle: '将支出归入项目、客户或地点。',
        disablePrompt: '所有标签都将停用。再次需要时，请在标签页面启用。',
    },
    taxes: {title: '税费', subtitle: '跟踪您可以申请退还的税费。'},
    travel: {
        title: '差旅',
        subtitle: '让成员在此预订行程。',
        getStarted: {
            title: '使用 Ledgerra 出差',
            subtitle: '简单介绍一下您的公司，成员即可在此预订行程。',
            ctaText: '开始使用',
        },
        reviewingRequest: {
            title: '我们已收到您的申请',
            subtitle: '我们正在核对您公司的信息。可以预订时，我们会立即通知您。',
            ctaText: '申请已发送',
        },
    },
    workflows: {
        title: '工作流',
        subtitle: '决定报表的提交、审批和付款方式。',
        disablePrompt: '报表将不再在此自动提交、审批或付款。相关设置将被移除。',
    },
    // One title serves all features: with 标签 it reads 禁用“标签”？. What is lost is said apart from it,
    // in the feature's own disablePrompt.
    disableTitle: ({feature}) => `禁用“${feature}”？`,
    disable: '禁用',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: '仍在使用中',
        // For a feature that is held by the connection itself, so disconnecting is the only way
        // out it names.
        connected: ({connectionName}) => `此工作区已连接到 ${connectionName}。请先断开连接。`,
        // For content that came in through a connection. It offers two ways out, changing the
        // import in the connected system or disconnecting, where the text for connected offers
        // one.
        imported: ({connectionName}) => `这些内容导入自 ${connectionName}。请在那里更改导入内容，或先断开连接。`,
        companyCards: '此工作区正在导入公司卡。请先移除其数据源。',
        ledgerraCard: '有卡片正在使用中。请先停用这些卡片。',
        receiptPartners: '此工作区已连接到收据合作伙伴。请先断开连接。',
        manage: '管理设置',
    },
};
