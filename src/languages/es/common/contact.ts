import type {TranslationTable} from '../../types';

export const contact: TranslationTable['contact'] = {
    importContactsExplanation: 'para encontrar antes a la gente que conoces.',
    importContactsTitle: 'Importa tus contactos',
};
