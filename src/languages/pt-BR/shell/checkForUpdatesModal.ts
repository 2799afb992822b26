/*
 * Supplies the Brazilian Portuguese texts for the three outcomes of an update check: available,
 * not available and failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Atualização disponível',
        // The second sentence promises a notice, so it is dropped for silent updates. Its leading
        // space lives inside the conditional, which avoids a trailing space in the silent case.
        message: ({isSilentUpdating}) =>
            `A nova versão estará disponível em breve.${isSilentUpdating ? '' : ' Nós vamos avisar você quando estivermos prontos para atualizar.'}`,
        soundsGood: 'Combinado',
    },
    notAvailable: {
        title: 'Nenhuma atualização disponível',
        message: 'Não há atualizações disponíveis no momento. Verifique novamente mais tarde.',
        okay: 'Ok',
    },
    error: {
        title: 'Falha ao verificar atualizações',
        message: 'Não foi possível verificar se há uma atualização. Tente novamente em alguns instantes.',
    },
};
