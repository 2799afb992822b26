import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Für Teams, die ihre Abläufe automatisieren möchten.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Für Organisationen mit höheren Anforderungen.',
        },
    },
    description: 'Wähle den Tarif, der zu dir passt. Eine ausführliche Liste der Funktionen und Preise findest du auf unserer',
    subscriptionLink: 'Hilfeseite zu Tarifen und Preisen',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => {
        const whatNow = `Ab dem ${date} kannst du zum nutzungsbasierten Abonnement wechseln und auf den Tavrin-Tarif herabstufen. Deaktiviere dafür die automatische Verlängerung in`;
        return {
            one: `Du hast dich bis zum Ende deines Jahresabonnements am ${date} zu 1 aktivem Mitglied im Vorrant-Tarif verpflichtet. ${whatNow}`,
            other: `Du hast dich bis zum Ende deines Jahresabonnements am ${date} zu ${count} aktiven Mitgliedern im Vorrant-Tarif verpflichtet. ${whatNow}`,
        };
    },
    subscriptions: 'Abonnements',
    refused: 'Der Tarif konnte nicht geändert werden. Bitte versuche es erneut.',
};
