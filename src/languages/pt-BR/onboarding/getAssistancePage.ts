/*
 * Lists the ways to get help: a chat, a call, the help documents or a webinar. All texts are
 * fixed, so names and times of calls have no place here.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Obter ajuda',
    subtitle: 'Conte como podemos ajudar',
    description: 'Escolha uma destas opções:',
    chatWithDovetta: 'Conversar com Dovetta',
    scheduleSetupCall: 'Agendar uma ligação de configuração',
    scheduleACall: 'Agendar ligação',
    questionMarkButtonTooltip: 'Obtenha ajuda da nossa equipe',
    exploreHelpDocs: 'Explorar documentos de ajuda',
    registerForWebinar: 'Inscrever-se no webinar',
    onboardingHelp: 'Ajuda para começar',
};
