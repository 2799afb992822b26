/*
 * French texts for leaving for Ledgerra Classic: the reason, a follow-up question, the thanks and
 * the offer of a call. reasons and prompts share the same keys from CONST.EXIT_SURVEY.REASONS, so
 * the chosen reason also finds its question: PREFER_CLASSIC leads to 'Pourquoi préférez-vous
 * Ledgerra Classic ?'. A reason therefore needs an entry in both. The benefits have their own keys
 * and support the offer of a call.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The bracketed keys and the address in quickTipSubTitle are read from CONST once, when the module
 * loads. The benefits are worded as infinitives because they complete bookACallTextTop, which ends
 * in 'vous ne pouvez pas :'; a new one has to fit that sentence too.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Avant de partir',
    reasonPage: {
        title: 'Pourquoi voulez-vous changer ?',
        subtitle: 'Dites-nous pourquoi vous voulez revenir à Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'J’ai besoin d’une fonctionnalité qui n’existe que dans Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Je ne comprends pas comment utiliser New Ledgerra.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Je comprends comment utiliser New Ledgerra, mais je préfère Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Quelle fonctionnalité vous manque dans New Ledgerra ?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Qu’essayez-vous de faire ?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Pourquoi préférez-vous Ledgerra Classic ?',
    },
    responsePlaceholder: 'Votre réponse',
    thankYou: 'Merci pour votre avis !',
    thankYouSubtitle: 'Votre réponse nous aide à améliorer New Ledgerra.',
    goToLedgerraClassic: 'Passer à Ledgerra Classic',
    offlineTitle: 'Pas de connexion',
    offline:
        'Ledgerra Classic a besoin d’une connexion Internet, et vous semblez être hors ligne. New Ledgerra fonctionne aussi sans connexion : vous pouvez rester ici en attendant.',
    quickTip: 'Astuce',
    quickTipSubTitle: `Vous pouvez aller directement à Ledgerra Classic à l’adresse ${CONST.LEDGERRA_URL}. Ajoutez-la à vos favoris !`,
    bookACall: 'Réserver un appel',
    bookACallTitle: 'Voulez-vous parler à notre équipe ?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Discuter directement dans les dépenses et les rapports',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Tout faire sur votre téléphone',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Réserver des voyages et en gérer les frais aussi vite que vous discutez',
    },
    bookACallTextTop: 'Dans Ledgerra Classic, vous ne pouvez pas :',
    bookACallTextBottom: 'Dites-nous ce qui vous manque ici. Il existe peut-être déjà une solution.',
    takeMeToLedgerraClassic: 'Aller à Ledgerra Classic',
};
