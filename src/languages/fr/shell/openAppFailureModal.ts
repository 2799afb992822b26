/*
 * Supplies the French message for a failed data load, reassuring users that their changes stay on
 * the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'Nous n’avons pas pu charger vos données',
    subtitle: 'Vos modifications sont conservées sur cet appareil. Vérifiez votre connexion et réessayez.',
    refreshAndTryAgain: 'Actualiser et réessayer',
};
