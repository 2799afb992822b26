/*
 * Offers the Brazilian Portuguese texts telling the user that a new app version is ready to
 * install.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'Atualizar app',
    updatePrompt: 'Uma nova versão do app está pronta. Atualize agora ou reinicie o app quando for melhor para você.',
};
