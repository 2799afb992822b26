/*
 * Explains in Italian what happened to expenses submitted automatically. It separates those
 * already with the approver, still editable until approved, from card expenses that wait in
 * another report until they are posted.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Le tue spese sono state inviate',
    description: 'Le spese senza problemi partono da sole.',
    submittedExpensesTitle: 'Spese inviate',
    submittedExpensesDescription: 'Sono state inviate al tuo approvatore. Puoi ancora modificarle finché non vengono approvate.',
    pendingExpensesTitle: 'Spese in sospeso',
    pendingExpensesDescription: 'Le spese con carta ancora in sospeso aspettano in un report a parte finché non vengono contabilizzate.',
};
