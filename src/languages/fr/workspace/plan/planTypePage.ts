import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Pour les équipes qui veulent automatiser leurs processus.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Pour les organisations aux besoins avancés.',
        },
    },
    description: 'Choisissez le forfait qui vous convient. Vous trouverez la liste détaillée des fonctionnalités et des prix dans notre',
    subscriptionLink: 'page d’aide sur les forfaits et les tarifs',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => {
        const whatNow = `À partir du ${date}, vous pourrez passer à l’abonnement à l’usage et au forfait Tavrin en désactivant le renouvellement automatique dans`;
        return {
            one: `Vous vous êtes engagé(e) pour ${count} membre actif avec le forfait Vorrant jusqu’à la fin de votre abonnement annuel, le ${date}. ${whatNow}`,
            other: `Vous vous êtes engagé(e) pour ${count} membres actifs avec le forfait Vorrant jusqu’à la fin de votre abonnement annuel, le ${date}. ${whatNow}`,
        };
    },
    subscriptions: 'Abonnements',
    refused: 'Le forfait n’a pas pu être modifié. Veuillez réessayer.',
};
