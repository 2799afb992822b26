/*
 * Guides the user when a position or an address can't be found. The texts for please,
 * allowPermission and tryAgain are pieces of one sentence; none has a space at its edges, so
 * whatever joins them must add it.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'permita o acesso à localização nas configurações',
    notFound: 'Não foi possível encontrar sua localização. Tente novamente ou insira um endereço manualmente.',
    permissionDenied: 'Parece que você negou o acesso à sua localização.',
    please: 'Por favor,',
    searchFailed: 'A busca de endereços não está respondendo. Tente novamente.',
    searchOffline: 'As sugestões precisam de conexão. Digite o endereço completo, e nós o buscaremos quando você voltar a ficar online.',
    useCurrent: 'Usar localização atual',
    tryAgain: 'e tente novamente.',
};
