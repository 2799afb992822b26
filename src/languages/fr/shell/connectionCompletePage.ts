/*
 * Supplies the French page saying a connection succeeded and the window may be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'La connexion est établie',
    supportingText: 'Vous pouvez fermer cette fenêtre et revenir à l’application Ledgerra.',
};
