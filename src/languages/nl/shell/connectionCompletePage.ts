/*
 * Dutch message for a finished connection, telling the user the window can be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Je bent verbonden',
    supportingText: 'Je kunt dit venster sluiten en teruggaan naar de Ledgerra-app.',
};
