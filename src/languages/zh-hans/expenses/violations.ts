/*
 * Turns expense rule violations into Chinese sentences. Fixed messages are plain strings, while
 * the others are functions that build the sentence from the violation's data when called. Many of
 * those default their whole argument to an empty object, so a call with no data still gives a
 * general sentence.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Keys are the type codes that prohibitedExpense looks up; a code absent here is shown as it came.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: '酒精',
    gambling: '赌博',
    tobacco: '烟草',
    adultEntertainment: '成人娱乐',
    hotelIncidentals: '酒店杂费',
};

export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`由于银行连接中断，需要提供收据。请在<a href="${workspaceCompanyCardRoute}">公司卡</a>中解决。`,
    allTagLevelsRequired: '所有标签均为必填',
    autoReportedRejectedExpense: '此费用已被拒绝。',
    billableExpense: '“可计费”已失效',
    brokenConnection530Error: '由于银行连接中断，收据待处理',
    // No limit, or an empty one, gives the short sentence; otherwise the limit is inserted exactly
    // as it arrives.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => (formattedLimit ? `金额超过 ${formattedLimit}，需要收据` : '需要收据'),
    categoryOutOfPolicy: '类别已失效',
    companyCardRequired: '必须使用公司卡消费',
    conversionSurcharge: ({surcharge = 0} = {}) => `已收取 ${surcharge}% 的货币转换附加费`,
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: '费率不适用于此工作区',
    duplicatedTransaction: '可能重复',
    fieldRequired: '报表字段为必填项',
    futureDate: '不允许使用将来的日期',
    hold: '此费用已暂缓',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `已加价 ${invoiceMarkup}%`,
    keepThisOne: '保留这一笔',
    // Editing counts as allowed when canEdit is left out; passing false drops the request to type
    // the details in.
    lumireadFailed: ({canEdit = true} = {}) => `收据扫描失败。${canEdit ? '请手动输入详细信息。' : ''}`,
    markAsCashToIgnore: '标记为现金以忽略并申请付款。',
    maxAge: ({maxAge = 0} = {}) => `日期早于 ${maxAge} 天前`,
    memberBrokenConnectionError: '由于银行连接中断，需要提供收据。请联系工作区管理员解决。',
    missingCategory: '缺少类别',
    missingComment: '所选类别需要填写描述',
    missingTag: ({tagName} = {}) => (tagName ? `缺少 ${tagName}` : '缺少标签'),
    modifiedDate: '日期与扫描的收据不符',
    nonCorvanaExpense: '非 Corvana 费用',
    none: '无',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `费用超出自动批准限额${formattedLimit ? `（${formattedLimit}）` : ''}`,
    // Without a limit the whole phrase about the amount per person goes, and the words on both
    // sides still join into one sentence.
    overCategoryLimit: ({formattedLimit} = {}) => `金额超出${formattedLimit ? `每人 ${formattedLimit} 的` : ''}类别限额`,
    overLimit: ({formattedLimit} = {}) => `金额超出${formattedLimit ? `每人 ${formattedLimit} 的` : ''}限额`,
    overLimitAttendee: ({formattedLimit} = {}) => `金额超出${formattedLimit ? `每人 ${formattedLimit} 的` : ''}限额`,
    // Unlike its neighbours this one keeps 行程 in the fallback, since otherwise the sentence would
    // no longer say which limit was passed.
    overTripLimit: ({formattedLimit} = {}) => `金额超出${formattedLimit ? `每次行程 ${formattedLimit} 的` : '行程'}限额`,
    perDayLimit: ({formattedLimit} = {}) => `金额超出${formattedLimit ? `每人 ${formattedLimit} 的` : ''}每日类别限额`,
    receiptGeneratedWithAI: '收据可能由 AI 生成',
    receiptNotLumireaded: '收据待扫描',
    resolvedDuplicates: '解决了重复项',
    reviewRequired: '需要检查',
    someTagLevelsRequired: ({tagName} = {}) => (tagName ? `缺少 ${tagName}` : '缺少标签'),
    tagOutOfPolicy: ({tagName} = {}) => (tagName ? `${tagName} 已失效` : '标签已失效'),
    taxAmountChanged: '税额已被修改',
    taxOutOfPolicy: ({taxName} = {}) => (taxName ? `${taxName} 已失效` : '税费已失效'),
    taxRateChanged: '税率已被修改',
    taxRequired: '缺少税率',
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return '金额与计算出的距离不符';
            case 'card':
                return '金额大于卡片交易金额';
            default:
                // A variance of 0, like a missing one, is falsy and takes the sentence without a
                // percentage; 12 gives 高出 12%.
                return displayPercentVariance ? `金额比扫描的收据高出 ${displayPercentVariance}%` : '金额大于已扫描收据';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // A single code may come bare instead of in a list; wrapping it lets the same steps serve
        // both, and null or undefined becomes an empty list.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // ['alcohol', '', 'fuel'] loses its empty entry and ends up as 酒精, fuel, since an unlisted
        // code stands for itself.
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `禁止报销的费用： ${names.join(', ')}` : '禁止报销的费用：';
    },
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `收据是超过 ${formattedLimit} 类别限额所必需的` : `需要收据，金额超过 ${formattedLimit}`;
        }
        return category ? '收据为该类别超额消费所必需' : '需要收据';
    },
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // This type is tested first, so it wins even when brokenBankConnection is also set, and an
        // admin then gets no reconnect link.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return '由于银行连接中断，无法自动匹配收据';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin ? html`银行连接已断开。<a href="${companyCardPageURL}">重新连接以匹配收据</a>` : '银行连接已中断。请联系管理员重新连接以匹配收据。';
        }
        // Past seven days the waiting text gives way to an empty string; a broken connection was
        // handled above and keeps its message at any age.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin ? `请让 ${member} 标记为现金，或等待 7 天后再试` : '正在等待与卡片交易合并。';
    },
};
