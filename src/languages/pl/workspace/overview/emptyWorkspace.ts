import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Nie masz przestrzeni roboczych',
    subtitle: 'Śledź paragony, zwracaj wydatki, zarządzaj podróżami, wysyłaj faktury i nie tylko.',
    createAWorkspaceCTA: 'Rozpocznij',
    features: {
        trackAndCollect: 'Śledź i zbieraj paragony',
        reimbursements: 'Zwracaj koszty pracownikom',
        companyCards: 'Zarządzaj kartami firmowymi',
    },
    notFound: 'Nie znaleziono przestrzeni roboczej',
    description: 'Pokoje to świetne miejsce do rozmów i pracy w wiele osób. Aby rozpocząć współpracę, utwórz lub dołącz do przestrzeni roboczej',
};
