/*
 * Supplies the French texts for the three outcomes of an update check: available, not available
 * and failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Mise à jour disponible',
        // A silent update shows the first sentence alone. Otherwise a second one promises a
        // notice, and its leading space keeps the two apart.
        message: ({isSilentUpdating}) =>
            `La nouvelle version sera disponible sous peu.${isSilentUpdating ? '' : ' Nous vous informerons lorsque nous serons prêts à effectuer la mise à jour.'}`,
        soundsGood: 'Parfait',
    },
    notAvailable: {
        title: 'Aucune mise à jour disponible',
        message: 'Il n’y a pas de mise à jour pour l’instant. Vérifiez de nouveau plus tard.',
        okay: 'D’accord',
    },
    error: {
        title: 'Échec de la recherche de mise à jour',
        message: 'Nous n’avons pas pu rechercher de mise à jour. Réessayez dans un moment.',
    },
};
