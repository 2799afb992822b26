import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Quanto ricevono i tuoi membri per le distanze che percorrono per te.',
    findRate: 'Trova tariffa',
    empty: 'Non ci sono ancora tariffe distanza',
    addRate: 'Aggiungi tariffa',
    enableRate: 'Attiva tariffa',
    enableRates: ({count}) => (count === 1 ? 'Attiva tariffa' : 'Attiva tariffe'),
    disableRates: ({count}) => (count === 1 ? 'Disattiva tariffa' : 'Disattiva tariffe'),
    deleteRates: ({count}) => (count === 1 ? 'Elimina tariffa' : 'Elimina tariffe'),
    deletePrompt: ({count}) =>
        `Le spese dei report aperti e inviati che usano ${count === 1 ? 'questa tariffa' : 'queste tariffe'} non saranno in regola finché qualcuno non ne sceglierà un'altra.`,
    oneRateNeeded: 'Una tariffa deve restare',
    oneRateNeededPrompt: "Le distanze si calcolano con una tariffa attiva. Per fare a meno di questa, prima attivane o aggiungine un'altra.",
    nameExists: 'Esiste già una tariffa con questo nome',
    unit: 'Unità',
    ratesKept: {
        title: 'Controlla le tue tariffe distanza',
        prompt: ({price}) => `I loro numeri sono rimasti uguali: ora paghi ${price}.`,
        show: 'Mostra tariffe',
        later: 'Più tardi',
    },
    defaultCategory: 'Categoria predefinita',
    trackTax: 'Tieni traccia delle imposte',
    trackTaxSubtitle: "Imposta per ogni tariffa la parte su cui si può recuperare l'imposta.",
    taxReclaimableOn: 'Imposta recuperabile su',
    taxReclaimableOnDescription: "L'imposta si recupera solo su questa parte della tariffa.",
};
