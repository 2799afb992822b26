/*
 * Holds Dutch texts for finding an address or the current location. Three entries are pieces of
 * one sentence and only read well in this order: please, allowPermission, tryAgain ("Sta
 * locatietoegang toe in de instellingen en probeer het opnieuw.").
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'locatietoegang toe in de instellingen',
    notFound: 'We konden je locatie niet vinden. Probeer het opnieuw of voer zelf een adres in.',
    permissionDenied: 'Het lijkt erop dat je de toegang tot je locatie hebt geweigerd.',
    please: 'Sta',
    searchFailed: 'Het zoeken naar adressen reageert niet. Probeer het opnieuw.',
    searchOffline: 'Voor suggesties is een verbinding nodig. Typ het hele adres, dan zoeken we het op zodra je weer online bent.',
    useCurrent: 'Huidige locatie gebruiken',
    tryAgain: 'en probeer het opnieuw.',
};
