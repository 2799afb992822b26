/*
 * Gives the Italian texts for dividing an expense into shares, by amount, by percentage or by day,
 * and for the wait while its receipt is being read.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Aggiungi quota',
    // Here place is what tells one share from another: 2 gives "Importo della quota 2".
    amountOf: ({place}) => `Importo della quota ${place}`,
    datesExplanation: 'La spesa viene divisa in parti uguali, con una quota per ogni giorno. Queste sostituiscono le quote attuali.',
    edit: ({place}) => `Modifica quota ${place}`,
    makeEven: 'Dividi in parti uguali',
    percentageOf: ({place}) => `Percentuale della quota ${place}`,
    remove: 'Rimuovi quota',
    scanning: 'Stiamo leggendo la ricevuta. Puoi aspettare o inserire tu i dettagli.',
    scanningForOthers: 'Stiamo leggendo la ricevuta. Le quote compariranno quando avremo finito.',
    // An empty or missing merchant leaves the amount alone, without a dangling "da".
    subtitle: ({amount, merchant}) => (merchant ? `${amount} da ${merchant}` : amount),
    waitingForPayer: 'Non è stato possibile leggere la ricevuta. Le quote compariranno quando chi ha pagato avrà inserito i dettagli.',
};
