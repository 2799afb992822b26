/*
 * Builds the Italian sentences that say what a report is waiting for and who has to act. Sentences
 * about an actor take their opening from waitFor and add a verb, while those that show a time get
 * their ending from at. The exported table also holds ready phrases for times such as "a breve".
 * Results may contain strong tags, so they are markup and not plain text.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};
/** Who has to act, as the start of what they have to do. The verb that follows is the same for everybody. */
function waitFor({actor, actorType}: Step): string {
    // An actor type without a case of its own falls to the default and shows the actor in bold.
    // The first two cases ignore the actor value.
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return 'In attesa che <strong>tu</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return 'In attesa che un amministratore';
        default:
            return html`In attesa che <strong>${actor}</strong>`;
    }
}
/**
 * The result brings its own leading space, so a missing or empty eta leaves no gap before the full
 * stop. With "a breve" and another etaType, waitingToFinishPayment ends in "pagamento a breve.";
 * DATE_TIME puts "il" before the value.
 */
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` il ${eta}` : html` ${eta}`;
}
export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => "Non c'è altro da fare!",
        // waitFor does not fit here because the sentence names whose expenses they are, not who
        // must act.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `In attesa dell'invio automatico delle ${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>tue</strong> spese' : html`spese di <strong>${actor}</strong>`}${at({actor, actorType, eta, etaType})}.`,
        waitingToAddBankAccount: (step) => `${waitFor(step)} aggiunga un conto bancario.`,
        waitingToAddExpenses: (step) => `${waitFor(step)} aggiunga spese.`,
        waitingToApprove: (step) => `${waitFor(step)} approvi le spese.`,
        waitingToExport: (step) => `${waitFor(step)} esporti questo report.`,
        waitingToFinishPayment: (step) => `In attesa del completamento del pagamento${at(step)}.`,
        waitingToFixIssues: (step) => `${waitFor(step)} risolva i problemi.`,
        waitingToPay: (step) => `${waitFor(step)} paghi le spese.`,
        waitingToSubmit: (step) => `${waitFor(step)} invii le spese.`,
    },
    eta: {
        shortly: 'a breve',
        today: 'più tardi in giornata',
        endOfWeek: 'domenica',
        semiMonthly: 'il 1º e il 16 di ogni mese',
        lastDayOfMonth: "l'ultimo giorno del mese",
        lastBusinessDayOfMonth: "l'ultimo giorno lavorativo del mese",
        endOfTrip: 'alla fine del viaggio',
    },
};
