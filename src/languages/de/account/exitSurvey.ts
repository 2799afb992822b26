/*
 * Provides the German texts for a survey shown to users returning to Ledgerra Classic, together
 * with an offer to book a call. The reasons and prompts objects share the same CONST keys, so the
 * reason a user picks also selects the follow-up question. The benefits are keyed by a separate
 * set of constants.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * A new reason needs an entry under both reasons and prompts: FEATURE_NOT_AVAILABLE, for example,
 * leads to the question about the absent feature. The benefits complete bookACallTextTop, which
 * ends in a colon, so they belong directly below it. The address in quickTipSubTitle is fixed when
 * the module loads.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: 'Bevor du gehst',
    reasonPage: {
        title: 'Warum möchtest du wechseln?',
        subtitle: 'Bitte sag uns, warum du zu Ledgerra Classic zurückkehren möchtest.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Ich brauche eine Funktion, die es nur in Ledgerra Classic gibt.',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Ich verstehe nicht, wie New Ledgerra funktioniert.',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Ich verstehe, wie New Ledgerra funktioniert, aber Ledgerra Classic gefällt mir besser.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Welche Funktion fehlt dir in New Ledgerra?',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'Was versuchst du zu tun?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Warum gefällt dir Ledgerra Classic besser?',
    },
    responsePlaceholder: 'Deine Antwort',
    thankYou: 'Danke für dein Feedback!',
    thankYouSubtitle: 'Deine Antwort hilft uns, New Ledgerra besser zu machen.',
    goToLedgerraClassic: 'Zu Ledgerra Classic wechseln',
    offlineTitle: 'Keine Verbindung',
    offline:
        'Ledgerra Classic braucht eine Internetverbindung, und du scheinst offline zu sein. New Ledgerra funktioniert auch ohne, du kannst also hierbleiben, bis du wieder online bist.',
    quickTip: 'Kleiner Tipp',
    quickTipSubTitle: `Unter ${CONST.LEDGERRA_URL} kommst du direkt zu Ledgerra Classic. Setz dir ein Lesezeichen!`,
    bookACall: 'Gespräch vereinbaren',
    bookACallTitle: 'Möchtest du mit unserem Team sprechen?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Direkt an Ausgaben und Berichten chatten',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Alles auf deinem Telefon erledigen',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Reisen so schnell buchen und abrechnen, wie du chattest',
    },
    bookACallTextTop: 'Das geht in Ledgerra Classic nicht:',
    bookACallTextBottom: 'Sag uns, was dir hier fehlt. Vielleicht gibt es schon einen Weg dafür.',
    takeMeToLedgerraClassic: 'Weiter zu Ledgerra Classic',
};
