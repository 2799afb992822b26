/*
 * Contains the Brazilian Portuguese notice that the desktop app is discontinued, with a label
 * leading to the web.
 */
import type {TranslationTable} from '../../types';

export const desktopAppRetiredPage: TranslationTable['desktopAppRetiredPage'] = {
    title: 'O app para computador foi descontinuado',
    body: 'O Ledgerra não tem mais um app para computador. Use-o no navegador ou no celular.',
    goToWeb: 'Ir para a web',
};
