/*
 * Spanish texts for a help page that offers a chat, a setup call, the help articles and a webinar.
 * All are fixed strings, so none depends on who is asking or what is available.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'Obtener ayuda',
    subtitle: 'Dinos cómo podemos ayudarte',
    description: 'Elige una de estas opciones:',
    chatWithDovetta: 'Chatear con Dovetta',
    scheduleSetupCall: 'Llamada de configuración',
    scheduleACall: 'Programar llamada',
    questionMarkButtonTooltip: 'Recibe ayuda de nuestro equipo',
    exploreHelpDocs: 'Explorar la ayuda',
    registerForWebinar: 'Inscribirse en un seminario web',
    onboardingHelp: 'Ayuda para empezar',
};
