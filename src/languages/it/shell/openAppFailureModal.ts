/*
 * Reports in Italian that data could not be loaded, and reassures that changes stay on the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'Non siamo riusciti a caricare i tuoi dati',
    subtitle: 'Le tue modifiche restano su questo dispositivo. Controlla la connessione e riprova.',
    refreshAndTryAgain: 'Aggiorna e riprova',
};
