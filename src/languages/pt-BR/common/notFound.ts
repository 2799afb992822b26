/*
 * Fills the page for a missing address; "Ela" in the subtitle refers to "página" in the title.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Ir para sua caixa de entrada',
    subtitle: 'Ela pode ter sido movida ou excluída, ou você pode não ter mais acesso a ela.',
    title: 'Não encontramos esta página',
};
