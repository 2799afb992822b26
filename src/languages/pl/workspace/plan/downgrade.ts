import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Obniż plan',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `Od następnego rachunku (${date}) miesiąc kosztuje ${newPrice} zamiast ${oldPrice} za ${isPerMember ? 'członka' : 'aktywnego członka'}.`,
    newTotal: ({count, total}) => ({
        one: `To ${total} przed opodatkowaniem.`,
        other: `Dla Twoich ${count} członków to ${total} przed opodatkowaniem.`,
    }),
    feeds: {
        title: 'Najpierw usuń kanał kart',
        prompt: 'Plan Tavrin ma jeden kanał kart firmowych. Usuń pozostałe, a potem obniż plan.',
        show: 'Pokaż kanały kart',
    },
    commonFeatures: {
        title: 'Przejdź na plan Tavrin',
        note: 'Jeśli obniżysz plan, stracisz dostęp między innymi do tych funkcji:',
        benefits: {
            note: 'Pełne porównanie planów znajdziesz na naszej',
            pricingPage: 'stronie z cennikiem',
            confirm: 'Czy na pewno chcesz obniżyć plan i usunąć swoje konfiguracje?',
            warning: 'Tego nie można cofnąć.',
            benefit1: 'Połączenia księgowe (poza QuickBooks Online i Xero)',
            benefit2: 'Inteligentne reguły wydatków',
            benefit3: 'Wielopoziomowe procesy zatwierdzania',
            benefit4: 'Rozszerzone zabezpieczenia',
            headsUp: 'Uwaga!',
            multiWorkspaceNote:
                'Aby rozpocząć subskrypcję w cenie planu Tavrin, musisz obniżyć plan wszystkich swoich przestrzeni roboczych przed pierwszą miesięczną płatnością. Kliknij',
            selectStep: '> wybierz każdą przestrzeń roboczą > zmień typ planu na',
        },
    },
    completed: {
        headline: 'Plan Twojej przestrzeni roboczej został obniżony',
        description: 'Masz inne przestrzenie robocze w planie Vorrant. Aby płacić według stawki Tavrin, musisz obniżyć plan wszystkich.',
        gotIt: 'Rozumiem, dziękuję',
    },
};
