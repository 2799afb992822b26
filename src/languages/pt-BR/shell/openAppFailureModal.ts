/*
 * Gives the Brazilian Portuguese texts for a failed data load, reassuring the user that changes
 * are kept on the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'Não foi possível carregar seus dados',
    subtitle: 'Suas alterações estão guardadas neste dispositivo. Verifique sua conexão e tente novamente.',
    refreshAndTryAgain: 'Atualizar e tentar novamente',
};
