/*
 * Spanish texts telling the user that the connection succeeded and the window can be closed.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: 'Te has conectado',
    supportingText: 'Puedes cerrar esta ventana y volver a la aplicación de Ledgerra.',
};
