/*
 * Dutch wording for a page that offers several ways to get help, among them a chat, a call, help
 * articles and a webinar.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Hulp krijgen',
    subtitle: 'Vertel ons hoe we kunnen helpen',
    description: 'Kies een van deze opties:',
    chatWithDovetta: 'Chatten met Dovetta',
    scheduleSetupCall: 'Startgesprek plannen',
    scheduleACall: 'Gesprek plannen',
    questionMarkButtonTooltip: 'Krijg hulp van ons team',
    exploreHelpDocs: 'Helpartikelen bekijken',
    registerForWebinar: 'Aanmelden voor webinar',
    onboardingHelp: 'Hulp bij het starten',
};
