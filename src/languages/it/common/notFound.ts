/*
 * Explains in Italian that a page can't be found, and leads back.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Vai alla tua Inbox',
    subtitle: 'Forse è stata spostata o eliminata, o non hai più accesso.',
    title: 'Non troviamo questa pagina',
};
