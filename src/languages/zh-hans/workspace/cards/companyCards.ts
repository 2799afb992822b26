/*
 * Gives the Chinese wording for company cards, from adding a card feed to assigning, exporting and
 * removing cards. The larger groups are separate constants, each typed by its own section of the
 * translation table, and companyCards gathers them with the texts that belong to no group. Texts
 * with a name or number are functions that fill in what the caller passes. Texts that depend on a
 * count return a one and an other form and leave the choice between them to the caller.
 */
import type {TranslationTable} from '../../../types';

/**
 * Typing the constants through this alias checks each group where it is written, so a missing key
 * is reported there and not at the final object. It also gives the callbacks their parameter
 * types, which is why they carry no annotations.
 */
type Texts = TranslationTable['workspace']['companyCards'];

/** Adding a feed: a question on each page. */
const addNewCard: Texts['addNewCard'] = {
    title: '添加公司卡',
    chooseOne: '请选择一项以继续。',
    country: '您的卡片在哪里发行？',
    bank: '您的卡片由谁发行？',
    otherBank: '其他银行',
    feedType: {
        title: '您想如何导入费用？',
        direct: '登录您的银行',
        directDescription: '一分钟即可连接。您在银行页面登录后，费用每天都会导入。',
        commercial: '商业数据源',
        commercialDescription: '由发卡机构发送费用。适合卡片较多的情况；设置需要几天时间，之后无需重新登录。',
    },
    amex: {
        title: '您的卡片属于哪个计划？',
        corporate: '所有卡片由您的公司统一结算。费用通过商业数据源导入。',
        business: '小型企业的卡片。您需要在 American Express 登录。',
        personal: '您自己的卡片。您需要在 American Express 登录。',
    },
    cardType: '您有哪种卡片？',
    cardProviders: {
        cdf: 'Mastercard 商务卡',
        gl1025: 'American Express 公司卡',
        vcf: 'Visa 商务卡',
    },
    cardProviderDescriptions: {
        cdf: '以 Common Data Format 文件发送',
        gl1025: '以 GL1025 文件发送',
        vcf: '以 Visa Commercial Format 文件发送',
    },
    enableFeed: {
        heading: '启用您的卡片数据源',
        mastercard: '启用您的 Mastercard 数据源',
        visa: '启用您的 Visa 数据源',
    },
    instructions: {
        mastercard: {
            first: '致电您的银行，并要求与负责商务卡的团队沟通。',
            second: '请他们将您公司的 Common Data Format（CDF3）数据源发送给 Ledgerra。',
            third: '记下他们提供的分发 ID。下一页需要填写。',
        },
        visa: {
            first: '致电您的银行，并要求与负责商务卡的团队沟通。',
            second: '请他们将您公司的 Visa Commercial Format（VCF4）数据源发送给 Ledgerra。',
            third: '记下处理商 ID、银行 ID 和公司 ID。下一页需要填写这三项。',
        },
        amex: {
            first: '致电 American Express，并要求与负责公司账户的团队沟通。',
            second: '请他们将您公司的 GL1025 数据源发送给 Ledgerra。',
            third: '记下交付文件的名称。下一页需要填写。',
        },
        stripe: {
            first: '登录您的 Stripe 管理平台，依次打开“设置”和“集成”。',
            second: '选择 Ledgerra，并允许其读取您卡片的费用。',
            third: '返回此处。Stripe 发送后，您的卡片会立即显示。',
        },
    },
    cardName: {title: '这些卡片应如何命名？', label: '卡片名称', hint: '可以使用发卡银行的名称。'},
    details: {
        title: '发卡机构提供了哪些信息？',
        processorID: '处理商 ID',
        bankID: '银行 ID',
        companyID: '公司 ID',
        distributionID: '分发 ID',
        deliveryFileName: '交付文件名称',
    },
};

/**
 * Follows the wait for a bank that opens in another window. The slow texts tell the user that
 * leaving is fine, and newFeedFailed covers the case where the bank is connected but its cards
 * can't be read.
 */
const connection: Texts['connection'] = {
    title: '连接您的银行',
    openBank: '登录您的银行',
    inWindow: '您的银行会在单独的窗口中打开。完成后请返回此处，页面会自动继续。',
    reading: '正在读取您的卡片…',
    slowTitle: '您的银行还需要一些时间',
    slow: '您可以先处理其他事情。银行发送后，您的卡片会自动显示。',
    toCards: '前往公司卡',
    notAvailable: '此处暂时无法关联银行。',
    newFeedFailed: '您的银行已连接，但无法读取其卡片。',
    removeFeed: '移除此连接',
};

/** Giving a card to a member. */
const assignment: Texts['assignment'] = {
    chooseAssignee: '将此卡分配给谁？',
    findMember: '姓名、电子邮箱或电话号码',
    chooseCard: '哪张卡片？',
    // The name stands for the source of the cards, not for the member who will get one.
    chooseCardText: ({name}) => `以下是 ${name} 尚未分配的卡片。`,
    noFreeCards: '所有卡片均已分配',
    noFreeCardsText: '您的银行发行新卡后，会显示在这里。',
    chooseCardError: '请选择一张卡片。',
    startDate: '导入起始日期',
    startDateText: '不会导入更早的费用。',
    fromBeginning: '从最早开始',
    fromBeginningDescription: '银行允许的最早日期，约 90 天。',
    fromDate: '从指定日期开始',
    fromNow: '从现在开始',
    date: '开始日期',
    confirmTitle: '请再次核对',
    confirmText: '新费用将自动导入该成员提交费用的聊天中。',
    assignee: '持卡人',
};

const card: Texts['card'] = {
    title: '公司卡',
    number: '卡号',
    lastUpdated: '上次更新',
    never: '尚未更新',
    updateNow: '立即更新',
    exportAccount: '导出账户',
    // The connection name is inserted as it comes, with no lookup, so the caller passes the name
    // that people should read.
    exportAccountText: ({connectionName}) => `此卡的费用将导出到 ${connectionName} 中的这个账户。`,
    exportSettings: ({connectionName}) => `${connectionName} 的导出设置`,
    defaultAccount: '默认账户',
    noAccounts: '未找到账户',
    noAccountsText: ({connectionName}) => `请在 ${connectionName} 中添加账户，然后再次同步连接。`,
    expenses: '此卡的费用',
    unassign: '取消分配卡片',
    // Says both halves of the effect: imports for this member stop, and expenses already imported
    // stay.
    unassignPrompt: ({name}) => `此卡将不再为 ${name} 导入费用。已有的费用会保留。`,
};

const settings: Texts['settings'] = {
    title: '卡片数据源设置',
    feedName: '卡片数据源名称',
    feedNameHint: '只有管理员可以看到此名称。',
    closeDate: '账单日',
    closeDateText: '这些卡片的账单结算日期。',
    lastDayOfMonth: '每月最后一天',
    lastBusinessDayOfMonth: '每月最后一个工作日',
    // For day 15 this reads 每月 15 日. The last day and the last business day have fixed texts of
    // their own, since their number changes from month to month.
    dayOfMonth: ({day}) => `每月 ${day} 日`,
    customDay: '每月其他日期',
    customDayError: '请选择日期。',
    liability: '成员可以删除这些费用',
    liabilityText: '如果公司对这些卡片的所有消费负责，请关闭此选项。',
    remove: '移除卡片数据源',
    removeTitle: ({name}) => `移除 ${name}？`,
    // The one form has the 1 written in, so it suits a count of 1 only; with 3, the other form
    // reads 将取消分配 3 张卡片. A feed with no cards to unassign has removeEmptyPrompt, which mentions no
    // number.
    removePrompt: ({count}) => ({
        one: '将取消分配 1 张卡片，并且不再导入其费用。',
        other: `将取消分配 ${count} 张卡片，并且不再导入其费用。`,
    }),
    removeEmptyPrompt: '将不再从此数据源导入费用。',
};

/**
 * The groups go in by shorthand, so each constant's name is also its key in the table and can't be
 * renamed alone.
 */
export const companyCards: TranslationTable['workspace']['companyCards'] = {
    // With the owner Li this gives "Li 的卡片".
    defaultCardName: ({owner}) => `${owner} 的卡片`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: '添加公司卡',
    assign: '分配',
    assignCard: '分配卡片',
    assignCardFailedError: '无法分配此卡。请重试。',
    // Takes its values by position, unlike the object parameters used elsewhere in this table, so
    // their order matters: first the member, then the kind of card. The second follows 一张 without
    // a space and has to read on from it, as 公司卡 does.
    assignedCard: (assignee, companyCard) => `为 ${assignee} 分配了一张${companyCard}！导入的交易将显示在其费用聊天中。`,
    assigned: '已分配',
    brokenConnection: '与您银行的连接已中断，因此无法导入费用。',
    cardAlreadyAssignedError: '此卡已分配给其他成员。',
    cardName: '卡片名称',
    companyCard: '公司卡',
    // Assigning several cards can fail for some of them, so the text counts the failures and names
    // no card.
    failedAssignments: ({count}) => ({one: '有 1 张卡片无法分配。', other: `有 ${count} 张卡片无法分配。`}),
    feed: '卡片数据源',
    findCard: '查找卡片',
    noFeedSubtitle: '连接您公司已有的卡片。每笔费用都会自动导入，并归入对应的成员。',
    noFeedPoints: {anyBank: '支持任何银行的卡片', receipts: '自动为费用匹配收据', control: '每天了解每个人的支出'},
    noCards: '您的银行尚未提供此数据源的任何卡片。',
    offlineTitle: '您已离线',
    offlinePrompt: '只有在联网时才能分配卡片。',
    pendingFeed: '正在设置您的卡片数据源',
    pendingFeedText: '发卡机构需要几天时间。可以分配卡片时，Dovetta 会立即通知您。',
    promotion: {
        title: '需要新卡片？',
        subtitle: 'Ledgerra Card 可为每位成员设置限额，费用也会立即导入。',
        button: '获取 Ledgerra Card',
    },
    reconnect: '重新连接',
    selectFeed: '卡片数据源',
    unassigned: '未分配',
};
