import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Tutte le spese di questo workspace si convertono in questa valuta. Anche le sue tariffe distanza la seguono.',
    currencyLocked: 'A questo workspace è collegato un conto bancario aziendale. La valuta resta questa finché resta il conto.',
    currencyForced: 'Scegli una valuta in cui si può collegare un conto bancario.',
    genericFailureMessage: "Si è verificato un errore durante l'aggiornamento del workspace. Riprova.",
    initialValueInputLabel: 'Valore iniziale',
    nameInputLabel: 'Nome',
    nameIsRequiredError: 'Devi dare un nome al tuo workspace.',
    save: 'Salva',
};
