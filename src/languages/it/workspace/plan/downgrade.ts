import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Passa al piano inferiore',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `Dalla prossima fattura del ${date} un mese costa ${newPrice} invece di ${oldPrice} per ${isPerMember ? 'membro' : 'membro attivo'}.`,
    newTotal: ({count, total}) => ({
        one: `Sono ${total} prima delle imposte.`,
        other: `Per i tuoi ${count} membri sono ${total} prima delle imposte.`,
    }),
    feeds: {
        title: 'Prima rimuovi un flusso di carte',
        prompt: 'Il piano Tavrin ha un solo flusso di carte aziendali. Rimuovi gli altri, poi passa al piano inferiore.',
        show: 'Mostra flussi di carte',
    },
    commonFeatures: {
        title: 'Passa al piano Tavrin',
        note: 'Se passi al piano inferiore, perderai queste funzioni e altre ancora:',
        benefits: {
            note: 'Per un confronto completo dei nostri piani, consulta la nostra',
            pricingPage: 'pagina dei prezzi',
            confirm: 'Vuoi davvero passare al piano inferiore e rimuovere le tue configurazioni?',
            warning: 'Non si può annullare.',
            benefit1: 'Connessioni contabili (tranne QuickBooks Online e Xero)',
            benefit2: 'Regole di spesa intelligenti',
            benefit3: 'Flussi di approvazione a più livelli',
            benefit4: 'Controlli di sicurezza avanzati',
            headsUp: 'Attenzione!',
            multiWorkspaceNote:
                'Per iniziare un abbonamento alla tariffa Tavrin, devi portare al piano inferiore tutti i tuoi workspace prima del primo pagamento mensile. Fai clic su',
            selectStep: '> seleziona ogni workspace > cambia il tipo di piano in',
        },
    },
    completed: {
        headline: 'Il tuo workspace è passato al piano inferiore',
        description: 'Hai altri workspace con il piano Vorrant. Per pagare la tariffa Tavrin, devi portarli tutti al piano inferiore.',
        gotIt: 'Ho capito, grazie',
    },
};
