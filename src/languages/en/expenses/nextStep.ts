/*
 * Builds the sentence that tells who has to act next on a report. A message takes a Step, waitFor
 * turns its actor into the opening words, and the message adds the task. Messages about a wait
 * with a time end with what at returns. The results contain markup, so they have to be rendered as
 * HTML.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

/**
 * actorType decides how actor is shown; for the current user or an unspecified admin the name is
 * ignored.
 */
type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/** Who has to act, as the start of what they have to do. */
function waitFor({actor, actorType}: Step): string {
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            // Ends in "to" without a space; the messages below add it before their verb.
            return 'Waiting for <strong>you</strong> to';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return 'Waiting for an admin to';
        // Other actor types are shown by name.
        default:
            return html`Waiting for <strong>${actor}</strong> to`;
    }
}

function at({eta, etaType}: Step): string {
    // With no time the sentence simply closes with its full stop.
    if (!eta) {
        return '';
    }
    // An exact date needs "on" in front. Other values are printed as they are, because texts such
    // as "on Sunday" bring their own preposition.
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` on ${eta}` : html` ${eta}`;
}

export const nextStep = {
    message: {
        // Ignores the step but accepts it, so all messages can be called alike.
        noFurtherAction: (_step: Step) => 'No further action required!',
        // Needs a possessive, "your" or the name with 's, so waitFor cannot supply the opening.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}: Step) =>
            `Waiting for ${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>your</strong>' : html`<strong>${actor}</strong>'s`} expenses to automatically submit${at({actor, actorType, eta, etaType})}.`,
        waitingToAddBankAccount: (step: Step) => `${waitFor(step)} add a bank account.`,
        waitingToAddExpenses: (step: Step) => `${waitFor(step)} add expenses.`,
        waitingToApprove: (step: Step) => `${waitFor(step)} approve expenses.`,
        waitingToExport: (step: Step) => `${waitFor(step)} export this report.`,
        waitingToFinishPayment: (step: Step) => `Waiting for the payment to complete${at(step)}.`,
        waitingToFixIssues: (step: Step) => `${waitFor(step)} fix the issues.`,
        waitingToPay: (step: Step) => `${waitFor(step)} pay expenses.`,
        waitingToSubmit: (step: Step) => `${waitFor(step)} submit expenses.`,
    },
    eta: {
        shortly: 'shortly',
        today: 'later today',
        endOfWeek: 'on Sunday',
        semiMonthly: 'on the 1st and 16th of each month',
        lastDayOfMonth: 'on the last day of the month',
        lastBusinessDayOfMonth: 'on the last business day of the month',
        endOfTrip: 'at the end of the trip',
    },
};
