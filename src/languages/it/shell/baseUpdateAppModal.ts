/*
 * Tells people in Italian that a new app version is ready to install.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: "Aggiorna l'app",
    updatePrompt: "È pronta una nuova versione dell'app. Aggiorna ora, o riavvia l'app quando ti fa comodo.",
};
