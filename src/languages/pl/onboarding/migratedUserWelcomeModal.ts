/*
 * Welcomes in Polish a user who comes from Classic, and lists three features whose names are
 * wrapped in strong tags, so the texts have to be rendered as markup and not shown raw.
 */
import type {TranslationTable} from '../../types';

export const migratedUserWelcomeModal: TranslationTable['migratedUserWelcomeModal'] = {
    title: 'Witaj w New Ledgerra!',
    subtitle: 'Wszystko, co znasz z Classic, w szybszej aplikacji, w której łatwiej się rozmawia:',
    confirmText: 'Zaczynajmy!',
    helpText: 'Zobacz 2-minutowe demo',
    features: {
        search: '<strong>Wyszukiwarka</strong>, która znajduje każdy wydatek, raport i czat',
        dovetta: '<strong>Dovetta</strong>, która odpowiada na Twoje pytania przez całą dobę',
        chat: '<strong>Czat</strong> przy każdym wydatku, aby szybko wyjaśniać pytania',
    },
};
