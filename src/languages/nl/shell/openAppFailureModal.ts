/*
 * Dutch texts for a failed load, assuring users that their changes stay on the device and offering
 * a retry.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'We konden je gegevens niet laden',
    subtitle: 'Je wijzigingen blijven op dit apparaat bewaard. Controleer je verbinding en probeer het opnieuw.',
    refreshAndTryAgain: 'Vernieuwen en opnieuw proberen',
};
