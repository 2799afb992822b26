import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Dla zespołów, które chcą zautomatyzować swoje procesy.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Dla organizacji o zaawansowanych wymaganiach.',
        },
    },
    description: 'Wybierz plan odpowiedni dla siebie. Aby zobaczyć szczegółową listę funkcji i cen, odwiedź naszą',
    subscriptionLink: 'strona pomocy dotycząca typów planów i cen',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => ({
        one: `Zobowiązałeś się do 1 aktywnego członka w planie Vorrant do końca rocznej subskrypcji dnia ${date}. Możesz przejść na subskrypcję płatną za użycie i zmienić plan na Tavrin od ${date}, wyłączając automatyczne odnawianie w`,
        other: `Zobowiązałeś(-aś) się do ${count} aktywnych członków w planie Vorrant do końca swojej rocznej subskrypcji w dniu ${date}. Możesz przejść na subskrypcję z opłatą za użycie i zmienić plan na Tavrin, zaczynając od ${date}, wyłączając automatyczne odnawianie w`,
    }),
    subscriptions: 'Subskrypcje',
    refused: 'Nie udało się zmienić planu. Spróbuj ponownie.',
};
