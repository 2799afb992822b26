/*
 * Builds the Dutch sentences that say who has to act next and, where known, when. waitFor supplies
 * the opening of most messages and at supplies an optional time, both read from the same step
 * object, while the message itself adds the closing words.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/** Who has to act. What they have to do follows. */
function waitFor({actor, actorType}: Step): string {
    // The result stops before the verb, so callers must add a space and a clause. One ending fits
    // every case: "jij", "een beheerder" and a name all go with "toevoegt".
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return 'Wachten tot <strong>jij</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return 'Wachten tot een beheerder';
        default:
            return html`Wachten tot <strong>${actor}</strong>`;
    }
}

/**
 * The leading space belongs to the result, so a missing eta leaves no double space. With
 * DATE_TIME, "5 mei" becomes " op 5 mei"; other types add no "op", because a text like "op zondag"
 * already has one.
 */
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` op ${eta}` : html` ${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: (_step) => 'Je hoeft verder niets te doen!',
        // The expenses are the subject here, not the actor, so waitFor does not fit and the verb
        // is plural.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `Wachten tot ${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>jouw</strong> uitgaven' : html`de uitgaven van <strong>${actor}</strong>`}${at({actor, actorType, eta, etaType})} automatisch worden ingediend.`,
        waitingToAddBankAccount: (step) => `${waitFor(step)} een bankrekening toevoegt.`,
        waitingToAddExpenses: (step) => `${waitFor(step)} uitgaven toevoegt.`,
        waitingToApprove: (step) => `${waitFor(step)} de uitgaven goedkeurt.`,
        waitingToExport: (step) => `${waitFor(step)} dit rapport exporteert.`,
        waitingToFinishPayment: (step) => `Wachten tot de betaling${at(step)} is voltooid.`,
        waitingToFixIssues: (step) => `${waitFor(step)} de problemen oplost.`,
        waitingToPay: (step) => `${waitFor(step)} de uitgaven betaalt.`,
        waitingToSubmit: (step) => `${waitFor(step)} de uitgaven indient.`,
    },
    eta: {
        shortly: 'binnenkort',
        today: 'later vandaag',
        endOfWeek: 'op zondag',
        semiMonthly: 'op de 1e en 16e van elke maand',
        lastDayOfMonth: 'op de laatste dag van de maand',
        lastBusinessDayOfMonth: 'op de laatste werkdag van de maand',
        endOfTrip: 'aan het einde van de reis',
    },
};
