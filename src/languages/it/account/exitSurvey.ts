/*
 * Holds the Italian texts shown to someone leaving New Ledgerra for Ledgerra Classic. They ask for
 * a reason, follow it with a question that fits, thank the user for the answer, and offer a call
 * or a reason to stay. Further entries cover being offline, where the switch cannot happen.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The maps reasons and prompts are keyed by the same three constants, so one chosen reason selects
 * both its label and its follow-up question: DONT_UNDERSTAND leads to 'Che cosa stai cercando di
 * fare?'. A further reason belongs in both maps. The entries in benefits complete the sentence
 * that bookACallTextTop begins with 'non puoi:', which is why they start with an infinitive; keep
 * that form when rewording them.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Prima che tu vada',
    reasonPage: {
        title: 'Perché vuoi cambiare?',
        subtitle: 'Dicci perché vuoi tornare a Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Mi serve una funzione che esiste solo in Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Non capisco come si usa New Ledgerra.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Capisco come si usa New Ledgerra, ma preferisco Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: "Quale funzione ti serve che in New Ledgerra non c'è?",
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Che cosa stai cercando di fare?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Perché preferisci Ledgerra Classic?',
    },
    responsePlaceholder: 'La tua risposta',
    thankYou: 'Grazie per il feedback!',
    thankYouSubtitle: 'La tua risposta ci aiuta a migliorare New Ledgerra.',
    goToLedgerraClassic: 'Passa a Ledgerra Classic',
    offlineTitle: 'Nessuna connessione',
    offline:
        'Per Ledgerra Classic serve una connessione a Internet e sembra che tu sia offline. New Ledgerra funziona anche senza, quindi puoi restare qui finché non torni online.',
    quickTip: 'Un consiglio',
    quickTipSubTitle: `Puoi andare direttamente a Ledgerra Classic visitando ${CONST.LEDGERRA_URL}. Salvalo tra i preferiti per averlo sempre a portata di mano!`,
    bookACall: 'Prenota una chiamata',
    bookACallTitle: 'Vuoi parlare con il nostro team?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Chattare direttamente su spese e report',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Fare tutto dal telefono',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Prenotare viaggi e registrarne le spese alla velocità di una chat',
    },
    bookACallTextTop: 'In Ledgerra Classic non puoi:',
    bookACallTextBottom: 'Dicci che cosa ti manca qui. Forse un modo per farlo esiste già.',
    takeMeToLedgerraClassic: 'Portami a Ledgerra Classic',
};
