/*
 * Supplies the Spanish texts for a survey shown before a user switches to the classic product. A
 * chosen reason leads to a follow-up question, and both are looked up by the same constant.
 * Further texts cover being offline, a tip with a direct address and an offer to book a call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * `reasons` and `prompts` share their three keys, so a new reason needs an entry in both or its
 * follow-up question will be missing. The benefits complete the sentence in `bookACallTextTop`,
 * which ends in "no puedes:", so they must start with an infinitive, as "Chatear" and "Reservar"
 * do. The address in the quick tip is inserted once, at load.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Antes de que te vayas',
    reasonPage: {
        title: '¿Por qué quieres cambiar?',
        subtitle: 'Cuéntanos por qué quieres volver a Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Necesito una función que solo está disponible en Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'No entiendo cómo usar New Ledgerra.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Entiendo cómo usar New Ledgerra, pero prefiero Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: '¿Qué función necesitas que no esté disponible en New Ledgerra?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: '¿Qué intentas hacer?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: '¿Por qué prefieres Ledgerra Classic?',
    },
    responsePlaceholder: 'Tu respuesta',
    thankYou: '¡Gracias por tus comentarios!',
    thankYouSubtitle: 'Tu respuesta nos ayuda a mejorar New Ledgerra.',
    goToLedgerraClassic: 'Cambiar a Ledgerra Classic',
    offlineTitle: 'Sin conexión',
    offline:
        'Ledgerra Classic necesita una conexión a internet y parece que no la tienes. New Ledgerra funciona sin ella, así que puedes quedarte aquí hasta que vuelvas a estar en línea.',
    quickTip: 'Consejo rápido',
    quickTipSubTitle: `Puedes ir directamente a Ledgerra Classic visitando ${CONST.LEDGERRA_URL}. ¡Guárdalo en tus marcadores para tenerlo a mano!`,
    bookACall: 'Reservar una llamada',
    bookACallTitle: '¿Quieres hablar con nuestro equipo?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Chatear directamente en gastos e informes',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Hacerlo todo desde tu teléfono',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Reservar viajes y registrar sus gastos tan rápido como chateas',
    },
    bookACallTextTop: 'En Ledgerra Classic no puedes:',
    bookACallTextBottom: 'Dinos qué te falta aquí. Quizá ya haya una forma de hacerlo.',
    takeMeToLedgerraClassic: 'Llévame a Ledgerra Classic',
};
