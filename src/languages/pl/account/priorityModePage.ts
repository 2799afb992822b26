/*
 * Describes in Polish the two ways the inbox can list chats, newest first or just unread and
 * pinned ones by name. The notice is for users moved to focus mode because they have many chats,
 * and tells them where to change it.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Tryb priorytetu',
    explainerText: 'Wybierz, czy skrzynka odbiorcza ma pokazywać wszystkie czaty, czy tylko te, które na Ciebie czekają.',
    priorityModes: {
        default: {label: 'Najnowsze', description: 'Wszystkie czaty, od najnowszych'},
        gsd: {label: 'Skupienie', description: 'Tylko nieprzeczytane i przypięte czaty, według nazwy'},
    },
    notice: {
        title: 'Witaj w trybie skupienia',
        prompt: 'Masz dużo czatów, więc skrzynka odbiorcza pokazuje teraz tylko te nieprzeczytane, przypięte lub czekające na Ciebie. Możesz to zmienić w każdej chwili: Konto > Preferencje > Tryb priorytetu.',
    },
};
