/*
 * Holds Dutch texts for sorting out expenses that may be the same purchase. After the
 * introduction, each question settles one field on which the duplicates can differ. The two
 * closing texts describe different results: merging deletes the duplicates, while resolving puts
 * them on hold for the submitter to remove.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Dit is mogelijk dezelfde aankoop. Houd er één, of houd ze allemaal als ze verschillend zijn.',
    someAreSettled: 'Dit is mogelijk dezelfde aankoop. Uitgaven die al zijn goedgekeurd of betaald, kunnen niet meer worden gewijzigd.',
    keepAll: 'Alles houden',
    questions: {
        merchant: 'Welke verkoper wil je houden?',
        category: 'Welke categorie wil je houden?',
        tag: 'Welke tag wil je houden?',
        description: 'Welke beschrijving wil je houden?',
        taxCode: 'Welk belastingtarief wil je houden?',
        billable: 'Is deze uitgave factureerbaar?',
        reimbursable: 'Is deze uitgave vergoedbaar?',
    },
    confirmMerge: 'Deze uitgave blijft behouden en de duplicaten worden verwijderd.',
    confirmResolve: 'Deze uitgave blijft behouden. De duplicaten gaan in de wacht, zodat de indiener ze kan verwijderen.',
};
