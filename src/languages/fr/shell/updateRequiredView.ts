/*
 * Supplies the French screen for a version the servers no longer accept, where updating is the
 * only choice offered.
 */
import type {TranslationTable} from '../../types';

export const updateRequiredView: TranslationTable['updateRequiredView'] = {
    title: 'C’est l’heure de la mise à jour',
    body: 'Cette version de l’application ne fonctionne plus avec nos serveurs. Installez la plus récente pour reprendre là où vous en étiez.',
    update: 'Mettre à jour l’application',
};
