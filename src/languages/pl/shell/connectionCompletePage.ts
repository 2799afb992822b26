/*
 * Supplies the Polish text confirming a connection and sending the user back to the app.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Połączono',
    supportingText: 'Możesz zamknąć to okno i wrócić do aplikacji Ledgerra.',
};
