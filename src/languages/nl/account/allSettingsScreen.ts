/*
 * Supplies the Dutch label for the subscription entry among the settings.
 */
import type {TranslationTable} from '../../types';

export const allSettingsScreen: TranslationTable['allSettingsScreen'] = {
    subscription: 'Abonnement',
};
