/*
 * Confirms in Italian that a connection succeeded and that the window can be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Collegamento riuscito',
    supportingText: "Puoi chiudere questa finestra e tornare all'app Ledgerra.",
};
