/*
 * Supplies the French words shown while the bank details are being checked, before the account is
 * ready.
 */
import type {TranslationTable} from '../../types';

export const finishStep: TranslationTable['finishStep'] = {
    chat: 'Discuter avec Dovetta',
    reviewing: 'Nous vérifions vos informations',
    reviewingDescription: 'Cela prend environ un jour ouvré. Nous vous préviendrons quand le compte bancaire sera prêt ou s’il manque quelque chose.',
};
