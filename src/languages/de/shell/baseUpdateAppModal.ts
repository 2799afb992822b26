/*
 * Offers a new app version in German, to install now or later.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'App aktualisieren',
    updatePrompt: 'Eine neue Version der App ist bereit. Aktualisiere jetzt oder starte die App neu, wenn es dir passt.',
};
