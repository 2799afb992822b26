/*
 * Supplies the Simplified Chinese texts for setting a status, choosing when it ends and naming a
 * vacation delegate.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These constants become the keys of timePeriods, which ties each label to the shared value and
 * not to a copied literal.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: '请选择更晚的时间。',
    clearAfter: '清除时间',
    clearAfterText: '您的状态应何时结束？',
    clearStatus: '清除状态',
    date: '日期',
    emoji: '选择表情符号',
    message: '消息',
    status: '状态',
    statusText: '告诉大家您在做什么。状态会显示在您的姓名旁边。',
    time: '时间',
    timePeriods: {
        [NEVER]: '从不',
        [THIRTY_MINUTES]: '30 分钟',
        [ONE_HOUR]: '1 小时',
        [AFTER_TODAY]: '今天',
        [AFTER_WEEK]: '本周',
        [CUSTOM]: '自定义',
    },
    untilTime: ({time}) => `直到 ${time}`,
    removeVacationDelegate: '移除休假代理人',
    vacationDelegate: '休假代理人',
    vacationDelegateError: '更新休假代理人时出错。',
    vacationDelegateHint: '在您休假期间代您审批报表的人。',
    vacationDelegateText: '在您于此处移除之前，代理人会一直代您处理。',
    vacationDelegateTitle: '选择休假代理人',
    // Warns before the choice is made final: going on sends mail to workspace admins, so the
    // wording must keep that consequence.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `您正在将 ${nameOrEmail} 设为休假代理人，但对方尚未加入您的所有工作区。如果继续，我们会给您所有工作区的管理员发送邮件，请他们添加此人。`,
    vacationDelegateWarningTitle: '尚未加入您的所有工作区',
};
