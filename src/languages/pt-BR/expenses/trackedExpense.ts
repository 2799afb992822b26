/*
 * Offers what can be done with an expense tracked for oneself.
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'Categorizar',
    share: 'Compartilhar com meu contador',
    // States the effect of sharing before it happens.
    sharedWith: ({login}) => `${login} entrará neste chat do workspace e verá as despesas dele.`,
    submit: 'Enviar para alguém',
    whoIsYourAccountant: 'Quem é seu contador?',
};
