/*
 * French choices for what to do with a tracked expense. The feminine "La" in them stands for "la
 * dépense".
 */
import type {TranslationTable} from '../../types';

export const trackedExpense: TranslationTable['trackedExpense'] = {
    categorize: 'La catégoriser',
    share: 'La partager avec mon comptable',
    sharedWith: ({login}) => `${login} rejoindra la discussion de cet espace de travail et en verra les dépenses.`,
    submit: 'La soumettre à quelqu’un',
    whoIsYourAccountant: 'Qui est votre comptable ?',
};
