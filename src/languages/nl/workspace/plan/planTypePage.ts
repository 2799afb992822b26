import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Voor teams die hun processen willen automatiseren.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Voor organisaties met geavanceerde eisen.',
        },
    },
    description: 'Kies een pakket dat bij je past. Voor een gedetailleerd overzicht van functies en prijzen, bekijk onze',
    subscriptionLink: 'hulppagina voor abonnementssoorten en prijzen',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => ({
        one: `Je hebt je vastgelegd op 1 actief lid in het Vorrant-abonnement tot je jaarlijkse abonnement afloopt op ${date}. Je kunt overschakelen naar een abonnement op basis van verbruik en downgraden naar het Tavrin-abonnement vanaf ${date} door automatisch verlengen uit te schakelen in`,
        other: `Je hebt je tot het einde van je jaarlijkse abonnement op ${date} vastgelegd op ${count} actieve leden in het Vorrant-abonnement. Je kunt overschakelen naar een gebruiksabonnement en downgraden naar het Tavrin-abonnement vanaf ${date} door automatisch verlengen uit te schakelen in`,
    }),
    subscriptions: 'Abonnementen',
    refused: 'Het abonnement kon niet worden gewijzigd. Probeer het opnieuw.',
};
