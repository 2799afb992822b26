/*
 * Presents the Polish choices for getting help: a chat with Dovetta, a setup call, the help
 * documents or a webinar, with the title, tooltip and lead-in around them.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Uzyskaj pomoc',
    subtitle: 'Powiedz nam, jak możemy pomóc',
    description: 'Wybierz jedną z tych opcji:',
    chatWithDovetta: 'Czat z Dovetta',
    scheduleSetupCall: 'Umów rozmowę wdrożeniową',
    scheduleACall: 'Umów rozmowę',
    questionMarkButtonTooltip: 'Uzyskaj pomoc od naszego zespołu',
    exploreHelpDocs: 'Przeglądaj dokumentację pomocy',
    registerForWebinar: 'Zapisz się na webinar',
    onboardingHelp: 'Pomoc we wdrożeniu',
};
