/*
 * Simplified Chinese text for the help panel. The inbox, reports, workspaces and account sections
 * share one shape: a title, an intro and three tips. Some account tips quote settings labels such
 * as 安全 and 偏好设置, so they have to change together with the labels they point to.
 */
import type {TranslationTable} from '../../types';

export const helpPanel: TranslationTable['helpPanel'] = {
    title: '帮助',
    openHelp: '打开帮助',
    exploreDocs: '浏览帮助文档',
    chatWithDovetta: '与 Dovetta 聊天',
    inbox: {
        title: '收件箱',
        intro: '所有需要您处理的聊天、费用和任务都汇总在这里。',
        first: '绿点表示有内容等待您处理。红点表示有问题需要解决。',
        second: '将聊天置顶，无论其他聊天有何动态，它都会保持在顶部。',
        third: '点击加号按钮，即可开始聊天、创建费用或任务。',
    },
    reports: {
        title: '报表',
        intro: '查找您可以查看的任何费用、报表或聊天。',
        first: '先在侧边选择要查找的内容，再用筛选条件缩小范围。',
        second: '保存常用的搜索，它会保留在列表中。',
        third: '选择多行，即可一次性批准、付款或导出。',
    },
    workspaces: {
        title: '工作区',
        intro: '工作区集中管理团队的成员、规则和资金。',
        first: '通过电子邮箱或电话号码邀请成员，他们可以立即看到工作区。',
        second: '类别和标签可让会计了解每笔费用的用途。',
        third: '在需要时启用更多功能，它们会显示在工作区菜单中。',
    },
    account: {
        title: '账户',
        intro: '管理您的个人资料、资金和应用行为。',
        first: '添加更多联系方式，通过它们发送的收据也会归入您的账户。',
        second: '在“安全”中启用双重身份验证，保护您的账户安全。',
        third: '在“偏好设置”中更改语言和主题。',
    },
};
