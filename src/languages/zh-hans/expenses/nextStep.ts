/*
 * Builds the sentence saying what a report is waiting for. Most messages join waitFor, which names
 * the person, to a fixed action; two also use at to insert a time. The results contain strong
 * tags, so they must be displayed as markup.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The actor types and the date-time type are compared with CONST; an actor type without its own
 * case is treated as a named actor.
 */
type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/** Who has to act, as the start of what they have to do. */
function waitFor({actor, actorType}: Step): string {
    // The first two cases ignore actor. The named case ends with a space, which separates the name
    // from the Chinese verb the caller adds.
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return '正在等待<strong>您</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return '正在等待管理员';
        default:
            return html`正在等待 <strong>${actor}</strong> `;
    }
}

/** When it happens. Most of the times hold their preposition. */
function at({eta, etaType}: Step): string {
    // Without a time the result is empty, so the sentence around it closes up: 费用将自动提交.
    if (!eta) {
        return '';
    }
    // A date and time gets 于 in front. Other times are inserted as they stand, since phrases such
    // as 于周日 already contain it; adding it again would double the word.
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html`于 ${eta} ` : html`${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: (_step) => '无需进一步操作！',
        // Names the owner of the expenses rather than someone being waited for, so waitFor does
        // not fit. For the current user and 于周日 it gives 您的费用将于周日自动提交。, with 您 in strong tags.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>您</strong>' : html`<strong>${actor}</strong> `}的费用将${at({actor, actorType, eta, etaType})}自动提交。`,
        waitingToAddBankAccount: (step) => `${waitFor(step)}添加银行账户。`,
        waitingToAddExpenses: (step) => `${waitFor(step)}添加费用。`,
        waitingToApprove: (step) => `${waitFor(step)}批准费用。`,
        waitingToExport: (step) => `${waitFor(step)}导出此报表。`,
        // The time is checked here as well, because without one the whole sentence changes, not
        // just the inserted part.
        waitingToFinishPayment: (step) => (step.eta ? `付款将${at(step)}完成。` : '正在等待付款完成。'),
        waitingToFixIssues: (step) => `${waitFor(step)}解决问题。`,
        waitingToPay: (step) => `${waitFor(step)}支付费用。`,
        waitingToSubmit: (step) => `${waitFor(step)}提交费用。`,
    },
    eta: {
        shortly: '稍后',
        today: '于今天晚些时候',
        endOfWeek: '于周日',
        semiMonthly: '于每月 1 日和 16 日',
        lastDayOfMonth: '于当月最后一天',
        lastBusinessDayOfMonth: '于当月最后一个工作日',
        endOfTrip: '在行程结束时',
    },
};
