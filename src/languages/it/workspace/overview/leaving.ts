import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} e le sue impostazioni spariranno per tutti i membri. Le chat e i report restano, in sola lettura.`,
    openReports: ({count, amount}) => ({
        one: `Un report di ${amount} non è ancora stato approvato o pagato. Torna a chi lo ha inviato e qui non potrai più pagarlo.`,
        other: `${count} report per un totale di ${amount} non sono ancora stati approvati o pagati. Tornano a chi li ha inviati e qui non potrai più pagarli.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Una fattura di ${amount} non è ancora stata pagata. Senza questo workspace nessuno potrà più pagarla qui.`,
        other: `${count} fatture per un totale di ${amount} non sono ancora state pagate. Senza questo workspace nessuno potrà più pagarle qui.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Una Ledgerra Card sarà disattivata.', other: `${count} Ledgerra Card saranno disattivate.`}),
    bankCards: ({count}) => ({
        one: 'Una carta aziendale non sarà più assegnata. Chiedi alla banca di bloccarla.',
        other: `${count} carte aziendali non saranno più assegnate. Chiedi alla banca di bloccarle.`,
    }),
    refused: ({name}) => `${name} non è stato eliminato`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Esci da ${name}`,
};
