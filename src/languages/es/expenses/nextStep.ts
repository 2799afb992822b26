/*
 * Builds the Spanish sentence that tells a reader who must act next on a report. Messages about a
 * person's task go through waitFor, which returns the opening words up to the verb, and each entry
 * adds the object and the full stop. The two messages about automatic submission and payment
 * completion append at(step) instead, to say when.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * actor is read only when the actor is named in the text; eta and etaType matter only to at().
 */
type Step = {actor: string; actorType: string; eta?: string; etaType?: string};
const {ACTOR_TYPE, ETA_TYPE} = CONST.NEXT_STEP;
/** Who has to act, with the verb in the form for the reader and in the one for everybody else. */
function waitFor({actor, actorType}: Step, ownVerb: string, verb: string): string {
    // Spanish needs a different subjunctive for the reader: "tú añadas" but "un administrador
    // añada". An actorType other than these two falls to the default and shows the actor by name.
    switch (actorType) {
        case ACTOR_TYPE.CURRENT_USER:
            return `Esperando a que <strong>tú</strong> ${ownVerb}`;
        case ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return `Esperando a que un administrador ${verb}`;
        default:
            return `${html`Esperando a que <strong>${actor}</strong>`} ${verb}`;
    }
}
/**
 * The leading space belongs to the result, so a step without eta gives '' and the full stop
 * follows the previous word directly.
 */
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    // A date needs the article: "3 de mayo" with DATE_TIME gives " el 3 de mayo", while "en breve"
    // with another type gives " en breve".
    return etaType === ETA_TYPE.DATE_TIME ? html` el ${eta}` : html` ${eta}`;
}
export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => '¡No hace falta hacer nada más!',
        waitingForAutomaticSubmit: (step) =>
            `Esperando a que ${step.actorType === ACTOR_TYPE.CURRENT_USER ? '<strong>tus</strong> gastos' : html`los gastos de <strong>${step.actor}</strong>`} se envíen automáticamente${at(step)}.`,
        waitingToAddBankAccount: (step) => `${waitFor(step, 'añadas', 'añada')} una cuenta bancaria.`,
        waitingToAddExpenses: (step) => `${waitFor(step, 'añadas', 'añada')} gastos.`,
        waitingToApprove: (step) => `${waitFor(step, 'apruebes', 'apruebe')} los gastos.`,
        waitingToExport: (step) => `${waitFor(step, 'exportes', 'exporte')} este informe.`,
        waitingToFinishPayment: (step) => `Esperando a que se complete el pago${at(step)}.`,
        waitingToFixIssues: (step) => `${waitFor(step, 'corrijas', 'corrija')} los problemas.`,
        waitingToPay: (step) => `${waitFor(step, 'pagues', 'pague')} los gastos.`,
        waitingToSubmit: (step) => `${waitFor(step, 'envíes', 'envíe')} los gastos.`,
    },
    eta: {
        shortly: 'en breve',
        today: 'hoy más tarde',
        endOfWeek: 'el domingo',
        semiMonthly: 'los días 1 y 16 de cada mes',
        lastDayOfMonth: 'el último día del mes',
        lastBusinessDayOfMonth: 'el último día hábil del mes',
        endOfTrip: 'al final del viaje',
    },
};
