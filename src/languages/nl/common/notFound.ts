/*
 * Supplies the Dutch texts of the page shown when an address leads nowhere.
 */
import type {TranslationTable} from '../../types';

export const notFound: TranslationTable['notFound'] = {
    goHome: 'Naar je inbox',
    subtitle: 'Misschien is de pagina verplaatst of verwijderd, of heb je er geen toegang meer toe.',
    title: 'We kunnen deze pagina niet vinden',
};
