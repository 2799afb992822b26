import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Payer quelqu’un',
    splitExpense: 'Diviser une dépense',
    sendInvoice: 'Envoyer une facture',
    trackExpense: 'Noter pour moi-même',
    flipSign: 'Basculer entre dépense et remboursement',
    selectCurrency: 'Choisir une devise',
    chooseRecipient: 'Choisir le destinataire',
    nobodyYet: 'Saisissez l’e-mail ou le numéro de téléphone de n’importe qui, même sans compte.',
    nextWith: ({count}) => `Suivant (${count})`,
    newWorkspace: 'Nouvel espace de travail',
    whatsItFor: 'C’est pour quoi ?',
    payName: ({name}) => `Payer ${name}`,
    emptyReport: {
        title: 'Vous avez déjà un rapport vide',
        prompt: ({workspaceName}) => `Voulez-vous vraiment créer un autre rapport dans ${workspaceName} ?`,
        dontAskAgain: 'Ne plus me demander',
    },
};
