/*
 * Tells the user in German that the connection is made and the window can be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Die Verbindung steht',
    supportingText: 'Du kannst dieses Fenster schließen und zur Ledgerra-App zurückkehren.',
};
