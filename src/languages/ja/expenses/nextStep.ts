/*
 * Builds the Japanese sentences that tell whose action an expense report is waiting for. The
 * waiting messages take a step and put a name, a time or both into a fixed sentence, with
 * nameActor and at supplying those parts. The eta table holds ready-made time phrases, and no
 * state is kept.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};
/** Who has to act. */
function nameActor({actor, actorType}: Step): string {
    // The current user is addressed as あなた and an unspecified admin by role, so actor is read only
    // in the default case, where さん follows it.
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return '<strong>あなた</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return '管理者';
        default:
            return html`<strong>${actor}</strong> さん`;
    }
}
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    // Only a date and time gets に here. Phrases in the eta table such as 本日中に already end in it,
    // and a second one would double the particle.
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html`${eta}に` : html`${eta}`;
}
export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => '必要な操作はもうありません！',
        // Without an eta, at gives an empty string and the sentence closes up to 経費が自動的に提出される.
        waitingForAutomaticSubmit: (step) =>
            `${step.actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>あなた</strong>' : html`<strong>${step.actor}</strong> さん`}の経費が${at(step)}自動的に提出されるのを待っています。`,
        waitingToAddBankAccount: (step) => `${nameActor(step)}が銀行口座を追加するのを待っています。`,
        waitingToAddExpenses: (step) => `${nameActor(step)}が経費を追加するのを待っています。`,
        waitingToApprove: (step) => `${nameActor(step)}が経費を承認するのを待っています。`,
        waitingToExport: (step) => `${nameActor(step)}がこのレポートをエクスポートするのを待っています。`,
        waitingToFinishPayment: (step) => `支払いが${at(step)}完了するのを待っています。`,
        waitingToFixIssues: (step) => `${nameActor(step)}が問題を修正するのを待っています。`,
        waitingToPay: (step) => `${nameActor(step)}が経費を支払うのを待っています。`,
        waitingToSubmit: (step) => `${nameActor(step)}が経費を提出するのを待っています。`,
    },
    eta: {
        shortly: 'まもなく',
        today: '本日中に',
        endOfWeek: '日曜日に',
        semiMonthly: '毎月1日と16日に',
        lastDayOfMonth: '月の最終日に',
        lastBusinessDayOfMonth: '月の最終営業日に',
        endOfTrip: '出張の終了時に',
    },
};
