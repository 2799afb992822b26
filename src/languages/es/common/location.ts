import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'permite el acceso a la ubicación en la configuración',
    notFound: 'No hemos podido encontrar tu ubicación. Inténtalo de nuevo o introduce una dirección manualmente.',
    permissionDenied: 'Parece que has denegado el acceso a tu ubicación.',
    please: 'Por favor,',
    searchFailed: 'La búsqueda de direcciones no responde. Inténtalo de nuevo.',
    searchOffline: 'Las sugerencias necesitan conexión. Escribe la dirección completa y la buscaremos cuando vuelvas a estar en línea.',
    useCurrent: 'Usar mi ubicación actual',
    tryAgain: 'e inténtalo de nuevo.',
};
