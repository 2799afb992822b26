/*
 * Supplies the French prompt for an optional update, which the user may also get by restarting
 * later.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'Mettre à jour l’application',
    updatePrompt: 'Une nouvelle version de l’application est prête. Mettez à jour maintenant, ou redémarrez l’application quand cela vous convient.',
};
