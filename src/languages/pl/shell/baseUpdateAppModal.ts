/*
 * Supplies the Polish text telling the user that a new app version is ready to install.
 */
import type {TranslationTable} from '../../types';

export const baseUpdateAppModal: TranslationTable['baseUpdateAppModal'] = {
    updateApp: 'Zaktualizuj aplikację',
    updatePrompt: 'Nowa wersja aplikacji jest gotowa. Zaktualizuj teraz lub uruchom aplikację ponownie w dogodnej chwili.',
};
