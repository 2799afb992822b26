/*
 * Builds the Polish sentence that tells who has to act next on a report and, in some cases, when.
 * Most messages pass their step to waitUntil along with two verb phrases, one for the reader and
 * one for anybody else. The messages about automatic submission and finishing a payment add a time
 * through at instead. The results contain strong tags, so they are meant to be shown as markup.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Derived from the parameter of one message, so the helpers follow the table if the shape of a
 * step changes there.
 */
type Step = Parameters<TranslationTable['nextStep']['message']['waitingToApprove']>[0];

// Polish verbs change with the person who acts.
function waitUntil({actor, actorType}: Step, you: string, others: string): string {
    // The phrase in you is second person, as in "dodasz", and the one in others is third person,
    // as in "doda"; swapping them at a call breaks the grammar.
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return `Czekamy, aż <strong>Ty</strong> ${you}.`;
        // The administrator is not known by name, so actor is left unused.
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            return `Czekamy, aż administrator ${others}.`;
        default:
            // The one branch that inserts an outside value, and therefore the one that uses the
            // html tag.
            return html`Czekamy, aż <strong>${actor}</strong> ${others}.`;
    }
}

function at({eta, etaType}: Step): string {
    // Without an eta nothing is added, and the caller's full stop directly follows the sentence.
    if (!eta) {
        return '';
    }
    // Both results begin with a space for appending. An exact date needs "dnia" before it, whereas
    // a phrase such as "wkrótce" does not.
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` dnia ${eta}` : html` ${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        // Takes the step to match the other messages but does not use it, as the underscore
        // signals.
        noFurtherAction: (_step) => 'Nie trzeba nic więcej robić!',
        // Only the part naming another user goes through html; the text for the current user is
        // fixed.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `Czekamy na automatyczne przesłanie ${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>Twoich</strong> wydatków' : html`wydatków użytkownika <strong>${actor}</strong>`}${at({actor, actorType, eta, etaType})}.`,
        waitingToAddBankAccount: (step) => waitUntil(step, 'dodasz konto bankowe', 'doda konto bankowe'),
        waitingToAddExpenses: (step) => waitUntil(step, 'dodasz wydatki', 'doda wydatki'),
        waitingToApprove: (step) => waitUntil(step, 'zatwierdzisz wydatki', 'zatwierdzi wydatki'),
        waitingToExport: (step) => waitUntil(step, 'wyeksportujesz ten raport', 'wyeksportuje ten raport'),
        waitingToFinishPayment: (step) => `Czekamy na zakończenie płatności${at(step)}.`,
        waitingToFixIssues: (step) => waitUntil(step, 'rozwiążesz problemy', 'rozwiąże problemy'),
        waitingToPay: (step) => waitUntil(step, 'opłacisz wydatki', 'opłaci wydatki'),
        waitingToSubmit: (step) => waitUntil(step, 'prześlesz wydatki', 'prześle wydatki'),
    },
    eta: {
        shortly: 'wkrótce',
        today: 'jeszcze dzisiaj',
        endOfWeek: 'w niedzielę',
        semiMonthly: '1. i 16. dnia każdego miesiąca',
        lastDayOfMonth: 'ostatniego dnia miesiąca',
        lastBusinessDayOfMonth: 'ostatniego dnia roboczego miesiąca',
        endOfTrip: 'po zakończeniu podróży',
    },
};
