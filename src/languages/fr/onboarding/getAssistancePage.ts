/*
 * Holds the French words for a page that offers several ways to get help: a chat, a call, help
 * pages or a webinar. The entries are fixed strings, so nothing has to be passed in.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Obtenir de l’aide',
    subtitle: 'Dites-nous comment vous aider',
    description: 'Choisissez l’une de ces options :',
    chatWithDovetta: 'Discuter avec Dovetta',
    scheduleSetupCall: 'Planifier un appel de configuration',
    scheduleACall: 'Planifier un appel',
    questionMarkButtonTooltip: 'Obtenez l’aide de notre équipe',
    exploreHelpDocs: 'Parcourir les pages d’aide',
    registerForWebinar: 'S’inscrire à un webinaire',
    onboardingHelp: 'Aide au démarrage',
};
