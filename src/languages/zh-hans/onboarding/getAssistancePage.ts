/*
 * Gives the Chinese texts for the ways to get help: chat, calls, help documents and webinars.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: '获取帮助',
    subtitle: '告诉我们如何帮助您',
    description: '请选择以下选项之一：',
    chatWithDovetta: '与 Dovetta 聊天',
    scheduleSetupCall: '预约设置通话',
    scheduleACall: '预约通话',
    questionMarkButtonTooltip: '向我们的团队寻求帮助',
    exploreHelpDocs: '浏览帮助文档',
    registerForWebinar: '报名参加网络研讨会',
    onboardingHelp: '新手帮助',
};
