/*
 * Supplies the Spanish choices for what to do with a tracked expense, and the notice about what
 * sharing it reveals.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Categorizarlo',
    share: 'Compartirlo con mi contador',
    sharedWith: ({login}) => `${login} se unirá al chat de este espacio de trabajo y verá los gastos que contiene.`,
    submit: 'Enviarlo a alguien',
    whoIsYourAccountant: '¿Quién es tu contador?',
};
