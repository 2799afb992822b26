/*
 * Builds the French sentences that say what happens next to a report and who has to act. Most
 * messages join an opening that names the actor to a fixed ending that starts with "de" or "d’",
 * so the two halves must keep fitting together grammatically. Timing is added only to the
 * automatic submission and payment messages, and the eta table holds the wordings for named
 * moments.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/** Whose turn it is, as the start of what they have to do. */
function turnOf({actor, actorType}: Step): string {
    // The current user and an unspecified admin get fixed wording that ignores the actor string;
    // any other type falls through to the name in bold.
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return 'C’est à <strong>vous</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return 'C’est à un admin';
        default:
            return html`C’est à <strong>${actor}</strong>`;
    }
}

/**
 * Returns its own leading space, so callers put it straight after a word. An eta of "dimanche"
 * gives " dimanche", while a date-time type gives " le " plus the eta; a missing or empty eta adds
 * nothing.
 */
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` le ${eta}` : html` ${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => 'Aucune autre action requise !',
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>Vos</strong> dépenses' : html`Les dépenses de <strong>${actor}</strong>`} seront soumises automatiquement${at({actor, actorType, eta, etaType})}.`,
        waitingToAddBankAccount: (step) => `${turnOf(step)} d’ajouter un compte bancaire.`,
        waitingToAddExpenses: (step) => `${turnOf(step)} d’ajouter des dépenses.`,
        waitingToApprove: (step) => `${turnOf(step)} d’approuver les dépenses.`,
        waitingToExport: (step) => `${turnOf(step)} d’exporter ce rapport.`,
        // Without an eta the whole sentence changes, because "devrait aboutir" needs a time after
        // it.
        waitingToFinishPayment: (step) => (step.eta ? `Le paiement devrait aboutir${at(step)}.` : 'Le paiement est en cours.'),
        waitingToFixIssues: (step) => `${turnOf(step)} de corriger les problèmes.`,
        waitingToPay: (step) => `${turnOf(step)} de payer les dépenses.`,
        waitingToSubmit: (step) => `${turnOf(step)} de soumettre les dépenses.`,
    },
    eta: {
        shortly: 'sous peu',
        today: 'plus tard dans la journée',
        endOfWeek: 'dimanche',
        semiMonthly: 'le 1er et le 16 de chaque mois',
        lastDayOfMonth: 'le dernier jour du mois',
        lastBusinessDayOfMonth: 'le dernier jour ouvré du mois',
        endOfTrip: 'à la fin du voyage',
    },
};
