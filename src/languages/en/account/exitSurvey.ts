/*
 * Words a survey for people who switch back to Ledgerra Classic, from the reason and a follow-up
 * question to the farewell. It also covers the offer of a call and the case of no connection.
 * Reasons, prompts and benefits are keyed by constants from CONST, so a stored choice can be used
 * directly to look up its text.
 */
import {CONST} from '@/CONST';

/**
 * The reasons and prompts objects share the same three keys: choosing DONT_UNDERSTAND, for
 * instance, leads to "What are you trying to do?". A new reason needs an entry in both, or its
 * follow-up question would be undefined. The quickTipSubTitle shows the address from
 * CONST.LEDGERRA_URL as plain text, without a link tag.
 */
export const exitSurvey = {
    header: 'Before you go',
    reasonPage: {
        title: 'What makes you switch?',
        subtitle: 'Please tell us why you want to go back to Ledgerra Classic.',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: "I need a feature that's only available in Ledgerra Classic.",
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: "I don't understand how to use New Ledgerra.",
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'I understand how to use New Ledgerra, but I prefer Ledgerra Classic.',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: "What feature do you need that isn't available in New Ledgerra?",
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'What are you trying to do?',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Why do you prefer Ledgerra Classic?',
    },
    responsePlaceholder: 'Your response',
    thankYou: 'Thanks for the feedback!',
    thankYouSubtitle: 'Your answer helps us to make New Ledgerra better.',
    goToLedgerraClassic: 'Switch to Ledgerra Classic',
    offlineTitle: 'No connection',
    offline:
        "Ledgerra Classic needs an internet connection, and you appear to be offline. New Ledgerra works without one, so you can stay here until you're back online.",
    quickTip: 'Quick tip',
    quickTipSubTitle: `You can go straight to Ledgerra Classic by visiting ${CONST.LEDGERRA_URL}. Bookmark it for an easy shortcut!`,
    bookACall: 'Book a call',
    bookACallTitle: 'Would you like to talk to our team?',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: 'Chat directly on expenses and reports',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'Do everything on your phone',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'Book travel and expense it as fast as you chat',
    },
    bookACallTextTop: "In Ledgerra Classic you can't:",
    bookACallTextBottom: 'Tell us what you miss here. We may have a way to do it already.',
    takeMeToLedgerraClassic: 'Take me to Ledgerra Classic',
};
