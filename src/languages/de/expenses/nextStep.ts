/*
 * Builds the German sentence telling a reader what happens next to a report and who has to act.
 * Most messages join the opening from mustAct, which already holds the verb, to a fixed ending;
 * those about automatic submission and payment insert a time from at instead. The pieces are
 * finished strings, so plain templates can join them.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/**
 * Read once when the module loads, so CONST has to be ready by then.
 */
const {ACTOR_TYPE, ETA_TYPE} = CONST.NEXT_STEP;

/** Who has to act, as the start of what they have to do. */
function mustAct({actor, actorType}: Step): string {
    switch (actorType) {
        // The reader is addressed directly, which changes the verb form too: 'musst' here, 'muss'
        // in the other branches.
        case ACTOR_TYPE.CURRENT_USER:
            return '<strong>Du</strong> musst';
        case ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return 'Ein Admin muss';
        // Any other type is treated as a named actor, so actor needs a displayable value here.
        default:
            return html`<strong>${actor}</strong> muss`;
    }
}

function at({eta, etaType}: Step): string {
    // No time means no text and no extra space, so the sentence closes up around the gap.
    if (!eta) {
        return '';
    }
    // Only a date needs 'am' in front; other values are complete phrases, so 'in Kürze' becomes '
    // in Kürze'.
    return etaType === ETA_TYPE.DATE_TIME ? html` am ${eta}` : html` ${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => 'Keine weiteren Schritte nötig!',
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `${actorType === ACTOR_TYPE.CURRENT_USER ? '<strong>Deine</strong> Ausgaben' : html`Die Ausgaben von <strong>${actor}</strong>`} werden${at({actor, actorType, eta, etaType})} automatisch eingereicht.`,
        waitingToAddBankAccount: (step) => `${mustAct(step)} ein Bankkonto hinzufügen.`,
        waitingToAddExpenses: (step) => `${mustAct(step)} Ausgaben hinzufügen.`,
        waitingToApprove: (step) => `${mustAct(step)} Ausgaben genehmigen.`,
        waitingToExport: (step) => `${mustAct(step)} diesen Bericht exportieren.`,
        // at returns an empty string without a time, and ' noch' then takes its place.
        waitingToFinishPayment: (step) => `Die Zahlung wird${at(step) || ' noch'} abgeschlossen.`,
        waitingToFixIssues: (step) => `${mustAct(step)} die Probleme beheben.`,
        waitingToPay: (step) => `${mustAct(step)} Ausgaben bezahlen.`,
        waitingToSubmit: (step) => `${mustAct(step)} Ausgaben einreichen.`,
    },
    eta: {
        shortly: 'in Kürze',
        today: 'noch heute',
        endOfWeek: 'am Sonntag',
        semiMonthly: 'am 1. und 16. jedes Monats',
        lastDayOfMonth: 'am letzten Tag des Monats',
        lastBusinessDayOfMonth: 'am letzten Werktag des Monats',
        endOfTrip: 'am Ende der Reise',
    },
};
