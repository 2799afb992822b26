/*
 * Dutch prompt to update the app now or restart it later, with its button label.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'App bijwerken',
    updatePrompt: 'Er is een nieuwe versie van de app. Werk nu bij, of start de app opnieuw wanneer het je uitkomt.',
};
