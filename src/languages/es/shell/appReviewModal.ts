/*
 * Spanish texts for the dialog that asks whether the user likes the app, with a yes, a no and a
 * way to put it off.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: '¿Te gusta Ledgerra?',
    description: 'Dinos qué te parece. Nos ayuda a mejorar la aplicación para ti.',
    positive: 'Sí, me gusta',
    negative: 'No mucho',
    skip: 'Preguntar más tarde',
};
