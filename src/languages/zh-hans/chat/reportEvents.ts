/*
 * Supplies the Simplified Chinese wording for events in reports, rooms and workspaces. Two helpers
 * keep repeated patterns alike: quoted adds a former value, and withAmount builds texts that name
 * either an amount or the report.
 */
import type {TranslationTable} from '../../types';

/**
 * Gives nothing for an undefined or empty value, so callers can append it without a check.
 */
const quoted = (value: string | undefined) => (value ? `（之前为“${value}”）` : '');
/**
 * Takes the verb while the table is built and the amount when the text is needed. With 提交了, an
 * amount of ¥50 gives "提交了 ¥50" and an empty one gives "提交了此报表".
 */
const withAmount = (verb: string) => (amount: string) => (amount ? `${verb} ${amount}` : `${verb}此报表`);

/** Events in the history of a report. Most follow the name of the person who did it. */
export const reportEvents: TranslationTable['reportEvents'] = {
    unknown: '请更新应用以查看此消息',
    updatedReport: '更新了此报表',
    updatedRoom: '更新了此房间',
    updatedWorkspace: '更新了工作区',
    needsAnswer: '有一个问题想问您',
    wroteMessage: '消息',

    created: '发起了此聊天',
    createdReport: '创建了此报表',
    renamedReport: ({newName, oldName}) => `将此报表重命名为“${newName}”${quoted(oldName)}`,
    submitted: withAmount('提交了'),
    approved: withAmount('批准了'),
    approvedByRules: '已根据工作区规则批准',
    // Cannot use withAmount because the object stands inside the phrase. The spaces belong to the
    // amount: "取消了对 ¥50 的批准", but "取消了对此报表的批准".
    unapproved: (amount) => `取消了对${amount ? ` ${amount} ` : '此报表'}的批准`,
    rejected: '拒绝了此报表',
    retracted: '已撤回',
    reopened: '已重新打开',
    closed: '关闭了此报表',
    changedType: '更改了此报表的类型',
    editedTask: '编辑了此任务',

    changed: '已更改',
    set: '已设置',
    removed: '已移除',
    taxAmount: '税额',
    taxRate: '税率',
    markedAsCash: '将此收据标记为现金',
    dismissedViolation: '忽略了一项违规',

    reimbursed: '支付了此报表',
    requestedReimbursement: '申请了报销',
    setUpReimbursement: '设置了报销',
    requestedReimbursementSetup: '请求设置报销',
    donated: '进行了捐赠',
    deletedAccount: '删除了自己的账户',
    // Without the last four digits the sentence starts directly at 银行账户.
    directorInformationRequired: (lastFour) => `${lastFour ? `尾号为 ${lastFour} 的` : ''}银行账户需要提供一位公司董事的信息才能付款。`,
    directorInformationGiven: '已添加公司董事的信息。',
    addPaymentCard: '请添加支付卡以继续使用您的工作区。',
    // An empty feed name also falls back to the general term, which ?? would not do.
    cardConnectionBroken: (feedName) => `与 ${feedName || '卡片数据源'} 的连接已中断。请登录您的银行以重新导入费用。`,
    trip: '预订了行程',
    travelUpdate: '更新了预订',

    room: {
        renamed: ({newName, oldName}) => `将此房间重命名为“${newName}”${quoted(oldName)}`,
        joined: '加入了聊天',
        left: '离开了聊天',
        changedAvatar: '更改了房间头像',
        removedAvatar: '移除了房间头像',
        setDescription: '将房间描述设置为：',
        clearedDescription: '清除了房间描述',
    },
    workspace: {
        upgraded: '升级了此工作区的方案',
        downgraded: '降级了此工作区的方案',
        // The new value comes first in the arguments, as it does in the sentence.
        changedCurrency: (newCurrency, oldCurrency) => `将默认货币更改为“${newCurrency}”${quoted(oldCurrency)}`,
        addedCategory: (name) => `添加了类别“${name}”`,
        removedCategory: (name) => `移除了类别“${name}”`,
        // The flag is the state after the change: true reads 启用 and false reads 禁用.
        toggledCategory: (name, isEnabled) => `${isEnabled ? '启用' : '禁用'}了类别“${name}”`,
        renamedCategory: ({newName, oldName}) => `将类别重命名为“${newName}”${quoted(oldName)}`,
        renamedTagList: ({newName, oldName}) => `将标签列表重命名为“${newName}”${quoted(oldName)}`,
        addedRate: ({customUnitName, rateName}) => `添加了 ${customUnitName} 费率“${rateName}”`,
        removedRate: ({customUnitName, rateName}) => `移除了 ${customUnitName} 费率“${rateName}”`,
    },
};
