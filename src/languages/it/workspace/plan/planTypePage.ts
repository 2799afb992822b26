import type {TranslationTable} from '../../../types';

export const planTypePage: TranslationTable['workspace']['planTypePage'] = {
    planTypes: {
        team: {
            label: 'Tavrin',
            description: 'Per i team che vogliono automatizzare i loro processi.',
        },
        corporate: {
            label: 'Vorrant',
            description: 'Per le organizzazioni con esigenze avanzate.',
        },
    },
    description: 'Scegli il piano adatto a te. Per un elenco dettagliato di funzioni e prezzi, consulta la nostra',
    subscriptionLink: 'pagina di aiuto su piani e prezzi',
    lockedPlanDescription: ({count, annualSubscriptionEndDate: date}) => {
        const whatNow = `Puoi passare all'abbonamento a consumo e al piano Tavrin a partire dal ${date} disattivando il rinnovo automatico in`;
        return {
            one: `Hai un impegno per 1 membro attivo con il piano Vorrant fino alla fine del tuo abbonamento annuale, il ${date}. ${whatNow}`,
            other: `Hai un impegno per ${count} membri attivi con il piano Vorrant fino alla fine del tuo abbonamento annuale, il ${date}. ${whatNow}`,
        };
    },
    subscriptions: 'Abbonamenti',
    refused: 'Non è stato possibile cambiare il piano. Riprova.',
};
