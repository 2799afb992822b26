/*
 * Supplies the Italian texts for a page of help choices: chatting, booking a call, reading guides
 * or joining a webinar. The booking has a long and a short label, which should keep the same
 * meaning.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Ricevi assistenza',
    subtitle: 'Dicci come possiamo aiutarti',
    description: 'Scegli una di queste opzioni:',
    chatWithDovetta: 'Chatta con Dovetta',
    scheduleSetupCall: 'Prenota una chiamata di configurazione',
    scheduleACall: 'Prenota chiamata',
    questionMarkButtonTooltip: 'Fatti aiutare dal nostro team',
    exploreHelpDocs: 'Consulta le guide',
    registerForWebinar: 'Iscriviti al webinar',
    onboardingHelp: 'Aiuto per iniziare',
};
