/*
 * Gives the Polish text for activating a card by its last four digits and for showing the PIN,
 * which the user is told to memorise because it appears once.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Aktywuj',
    error: {
        thatDidNotMatch: 'To nie są 4 ostatnie cyfry Twojej karty. Spróbuj ponownie.',
    },
    gotIt: 'Rozumiem',
    lastFour: '4 ostatnie cyfry karty',
    pinText: 'Ten PIN jest potrzebny do płacenia kartą. Pokazujemy go tylko raz, więc go zapamiętaj.',
    pinTitle: 'Twój PIN',
    pleaseEnterLastFour: 'Wprowadź 4 ostatnie cyfry numeru karty. Znajdziesz go na odwrocie karty.',
    title: 'Aktywuj kartę',
};
