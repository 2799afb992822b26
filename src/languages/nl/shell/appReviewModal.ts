/*
 * Dutch texts that ask whether the user likes the app, with a positive, a negative and a
 * postponing answer.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Ben je blij met Ledgerra?',
    description: 'Vertel ons wat je vindt. Zo kunnen we de app beter voor je maken.',
    positive: 'Ja, heel blij',
    negative: 'Niet echt',
    skip: 'Vraag het later',
};
