/*
 * Holds the French texts for a workspace's distance rates: the list with its search and empty
 * state, the actions on one or several rates, the prompts around those actions, and the tax
 * settings. Entries that never vary are plain strings. Those that depend on a count or a price are
 * functions that build their text at each call.
 */
import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Ce que vos membres reçoivent pour les distances qu’ils parcourent pour vous.',
    findRate: 'Rechercher un taux',
    empty: 'Il n’y a pas encore de taux de distance',
    addRate: 'Ajouter un taux',
    enableRate: 'Activer le taux',
    // Exactly 1 takes the singular: 1 gives 'Activer le taux', while 0 and 3 both give 'Activer
    // les taux'. The number itself is not shown, and the two entries below choose the same way.
    enableRates: ({count}) => (count === 1 ? 'Activer le taux' : 'Activer les taux'),
    disableRates: ({count}) => (count === 1 ? 'Désactiver le taux' : 'Désactiver les taux'),
    deleteRates: ({count}) => (count === 1 ? 'Supprimer le taux' : 'Supprimer les taux'),
    // Just 'ce taux' or 'ces taux' depends on the count. The verb agrees with 'Les dépenses', so
    // it stays plural even for a single rate.
    deletePrompt: ({count}) =>
        `Les dépenses des rapports ouverts et soumis qui utilisent ${count === 1 ? 'ce taux' : 'ces taux'} ne seront plus conformes tant que quelqu’un n’en aura pas choisi un autre.`,
    oneRateNeeded: 'Un taux doit rester',
    oneRateNeededPrompt: 'Les distances sont calculées avec un taux activé. Pour vous passer de celui-ci, activez-en ou ajoutez-en d’abord un autre.',
    nameExists: 'Un taux porte déjà ce nom',
    unit: 'Unité',
    ratesKept: {
        title: 'Vérifiez vos taux de distance',
        // The price lands in the sentence exactly as passed, so it must arrive as a finished text
        // with its currency.
        prompt: ({price}) => `Leurs chiffres sont restés les mêmes : vous payez maintenant ${price}.`,
        show: 'Voir les taux',
        later: 'Plus tard',
    },
    defaultCategory: 'Catégorie par défaut',
    trackTax: 'Suivre la taxe',
    trackTaxSubtitle: 'Définissez pour chaque taux la partie sur laquelle la taxe est récupérable.',
    taxReclaimableOn: 'Taxe récupérable sur',
    taxReclaimableOnDescription: 'La taxe n’est récupérée que sur cette partie du taux.',
};
