/*
 * Builds the sentence saying what a report is waiting for. Most messages join waitFor, which names
 * who must act, to an infinitive; two append a time through at. The results contain markup, so
 * they have to be rendered as such.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

type Step = {actor: string; actorType: string; eta?: string; etaType?: string};

/** Who has to act, as the start of what they have to do. */
function waitFor({actor, actorType}: Step): string {
    switch (actorType) {
        case CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER:
            return 'Aguardando <strong>você</strong>';
        case CONST.NEXT_STEP.ACTOR_TYPE.UNSPECIFIED_ADMIN:
            // No particular person is known here, so the actor is left out.
            return 'Aguardando um administrador';
        default:
            return html`Aguardando <strong>${actor}</strong>`;
    }
}

/**
 * Brings its own leading space, so a missing time leaves no gap before the full stop. A date gets
 * "em"; other times, such as "no domingo", already read on by themselves.
 */
function at({eta, etaType}: Step): string {
    if (!eta) {
        return '';
    }
    return etaType === CONST.NEXT_STEP.ETA_TYPE.DATE_TIME ? html` em ${eta}` : html` ${eta}`;
}

export const nextStep: TranslationTable['nextStep'] = {
    message: {
        noFurtherAction: () => 'Nenhuma outra ação necessária!',
        // Speaks of whose expenses they are, not of who must act, so it can't use waitFor.
        waitingForAutomaticSubmit: ({actor, actorType, eta, etaType}) =>
            `Aguardando o envio automático das ${actorType === CONST.NEXT_STEP.ACTOR_TYPE.CURRENT_USER ? '<strong>suas</strong> despesas' : html`despesas de <strong>${actor}</strong>`}${at({actor, actorType, eta, etaType})}.`,
        waitingToAddBankAccount: (step) => `${waitFor(step)} adicionar uma conta bancária.`,
        waitingToAddExpenses: (step) => `${waitFor(step)} adicionar despesas.`,
        waitingToApprove: (step) => `${waitFor(step)} aprovar as despesas.`,
        waitingToExport: (step) => `${waitFor(step)} exportar este relatório.`,
        waitingToFinishPayment: (step) => `Aguardando a conclusão do pagamento${at(step)}.`,
        waitingToFixIssues: (step) => `${waitFor(step)} corrigir os problemas.`,
        waitingToPay: (step) => `${waitFor(step)} pagar as despesas.`,
        waitingToSubmit: (step) => `${waitFor(step)} enviar as despesas.`,
    },
    eta: {
        shortly: 'em breve',
        today: 'ainda hoje',
        endOfWeek: 'no domingo',
        semiMonthly: 'nos dias 1º e 16 de cada mês',
        lastDayOfMonth: 'no último dia do mês',
        lastBusinessDayOfMonth: 'no último dia útil do mês',
        endOfTrip: 'no fim da viagem',
    },
};
