import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} et ses paramètres disparaîtront pour tous ses membres. Ses discussions et ses rapports restent, en lecture seule.`,
    openReports: ({count, amount}) => ({
        one: `Un rapport de ${amount} n’est pas encore approuvé ou payé. Il revient à la personne qui l’a soumis, et vous ne pourrez plus le payer ici.`,
        other: `${count} rapports, pour un total de ${amount}, ne sont pas encore approuvés ou payés. Ils reviennent aux personnes qui les ont soumis, et vous ne pourrez plus les payer ici.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Une facture de ${amount} n’est pas encore payée. Sans cet espace de travail, personne ne pourra plus la payer ici.`,
        other: `${count} factures, pour un total de ${amount}, ne sont pas encore payées. Sans cet espace de travail, personne ne pourra plus les payer ici.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Une Ledgerra Card sera désactivée.', other: `${count} Ledgerra Cards seront désactivées.`}),
    bankCards: ({count}) => ({
        one: 'Une carte d’entreprise ne sera plus attribuée. Veuillez demander à la banque de la bloquer.',
        other: `${count} cartes d’entreprise ne seront plus attribuées. Veuillez demander à la banque de les bloquer.`,
    }),
    refused: ({name}) => `${name} n’a pas été supprimé`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Quitter ${name}`,
};
