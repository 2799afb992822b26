/*
 * Supplies the Dutch texts of the survey for users who want to go back to the classic app. It
 * leads from a choice of reasons to a follow-up question and a word of thanks. Further texts offer
 * a call with the team, list what the user would miss, and explain that the classic app needs a
 * connection.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The reasons and prompts maps share their keys, taken from CONST.EXIT_SURVEY.REASONS, so the
 * chosen reason also finds its question: DONT_UNDERSTAND is offered as "Ik begrijp niet hoe ik New
 * Ledgerra moet gebruiken." and followed by "Wat probeer je te doen?". A reason added to one map
 * needs an entry in the other. The benefits are keyed by constants in the same way. The address in
 * quickTipSubTitle is filled in once, when the module loads.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Voordat je gaat',
    reasonPage: {
        title: 'Waarom stap je over?',
        subtitle: 'Vertel ons voordat je verdergaat waarom je wilt overstappen naar Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Ik heb een functie nodig die alleen beschikbaar is in Ledgerra Classic.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Ik begrijp niet hoe ik New Ledgerra moet gebruiken.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Ik begrijp hoe ik New Ledgerra moet gebruiken, maar ik geef de voorkeur aan Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Welke functie heb je nodig die nog niet beschikbaar is in New Ledgerra?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Wat probeer je te doen?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Waarom geef je de voorkeur aan Ledgerra Classic?',
    },
    responsePlaceholder: 'Jouw antwoord',
    thankYou: 'Bedankt voor je feedback!',
    thankYouSubtitle: 'Jouw antwoord helpt ons om New Ledgerra beter te maken.',
    goToLedgerraClassic: 'Overschakelen naar Ledgerra Classic',
    offlineTitle: 'Geen verbinding',
    offline:
        'Je lijkt offline te zijn. Helaas werkt Ledgerra Classic niet offline, maar New Ledgerra wel. Als je liever Ledgerra Classic gebruikt, probeer het dan opnieuw wanneer je een internetverbinding hebt.',
    quickTip: 'Snelle tip',
    quickTipSubTitle: `Je kunt rechtstreeks naar Ledgerra Classic gaan door ${CONST.LEDGERRA_URL} te bezoeken. Voeg het toe aan je favorieten voor een snelle snelkoppeling!`,
    bookACall: 'Een gesprek boeken',
    bookACallTitle: 'Wil je met ons team praten?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Direct chatten over uitgaven en rapporten',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Mogelijkheid om alles op mobiel te doen',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Reizen en declareren met de snelheid van chat',
    },
    bookACallTextTop: 'Door over te stappen naar Ledgerra Classic, loop je het volgende mis:',
    bookACallTextBottom: 'Vertel ons wat je hier mist. Misschien is er al een manier.',
    takeMeToLedgerraClassic: 'Breng me naar Ledgerra Classic',
};
