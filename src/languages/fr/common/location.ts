import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'autoriser l’accès à la position dans les réglages',
    notFound: 'Nous n’avons pas pu trouver votre position. Veuillez réessayer ou saisir une adresse.',
    permissionDenied: 'Il semble que vous ayez refusé l’accès à votre position.',
    please: 'Veuillez',
    searchFailed: 'La recherche d’adresses ne répond pas. Veuillez réessayer.',
    searchOffline: 'Les suggestions nécessitent une connexion. Saisissez l’adresse complète, et nous la chercherons dès que vous serez de nouveau en ligne.',
    useCurrent: 'Utiliser ma position',
    tryAgain: 'et réessayer.',
};
