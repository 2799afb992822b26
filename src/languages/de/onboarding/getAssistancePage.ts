/*
 * Fixed German strings for a help page that offers a chat, a call, a webinar or help articles;
 * none takes a value, so they can be shown directly.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Hilfe erhalten',
    subtitle: 'Sag uns, wie wir helfen können',
    description: 'Wähle eine dieser Optionen:',
    chatWithDovetta: 'Mit Dovetta chatten',
    scheduleSetupCall: 'Gespräch zur Einrichtung vereinbaren',
    scheduleACall: 'Gespräch vereinbaren',
    questionMarkButtonTooltip: 'Hol dir Hilfe von unserem Team',
    exploreHelpDocs: 'Hilfeartikel entdecken',
    registerForWebinar: 'Für Webinar anmelden',
    onboardingHelp: 'Hilfe beim Einstieg',
};
