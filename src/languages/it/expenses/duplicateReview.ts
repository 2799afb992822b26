/*
 * Guides an Italian user through possible duplicates, with one question for each detail that may
 * differ. The two confirmations differ in outcome: merging deletes the duplicates, while resolving
 * puts them on hold for their senders to delete. A separate introduction covers expenses already
 * approved or paid.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Potrebbe trattarsi dello stesso acquisto. Tienine una sola, o tienile tutte se sono diverse.',
    someAreSettled: 'Potrebbe trattarsi dello stesso acquisto. Quelle già approvate o pagate non si possono modificare.',
    keepAll: 'Tieni tutte',
    questions: {
        merchant: 'Quale esercente vuoi tenere?',
        category: 'Quale categoria vuoi tenere?',
        tag: 'Quale tag vuoi tenere?',
        description: 'Quale descrizione vuoi tenere?',
        taxCode: 'Quale aliquota vuoi tenere?',
        billable: 'Questa spesa è fatturabile?',
        reimbursable: 'Questa spesa è rimborsabile?',
    },
    confirmMerge: 'Questa spesa resterà e i suoi duplicati saranno eliminati.',
    confirmResolve: 'Questa spesa resterà. I suoi duplicati saranno messi in attesa, perché li elimini chi li ha inviati.',
};
