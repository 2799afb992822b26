import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

const withComment = ({formattedAmount, comment}: {formattedAmount: string; comment?: string}) =>
    comment ? `${formattedAmount} pour ${comment}` : formattedAmount;
const endingIn = (lastFour = '') => (lastFour ? ` se terminant par ${lastFour}` : '');

const WITH_ARTICLES: Readonly<Record<string, string>> = {
    catégorie: 'la catégorie',
    commerçant: 'le commerçant',
    date: 'la date',
    dépense: 'la dépense',
    description: 'la description',
    distance: 'la distance',
    montant: 'le montant',
    'montant de la taxe': 'le montant de la taxe',
    participants: 'les participants',
    tag: 'le tag',
    taux: 'le taux',
    'taux de taxe': 'le taux de taxe',
};
/** Tags can have names of their own, whose gender nobody knows. */
const nameField = (name: string) => WITH_ARTICLES[name] ?? `« ${name} »`;

export const iou: TranslationTable['iou'] = {
    addExpense: 'Ajouter une dépense',
    addUnreportedExpense: 'Ajouter une dépense hors rapport',
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName ? `a annulé le paiement effectué dans ${workspaceName}` : 'a annulé le paiement effectué avant le déplacement de ce rapport ici',
    adminCanceledRequest: 'a annulé le paiement',
    amount: 'Montant',
    approve: ({formattedAmount} = {}) => joinWords('Approuver', formattedAmount),
    approved: 'Approuvé',
    approvedAmount: (amount) => joinWords(amount, 'approuvés'),
    attendees: 'Participants',
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `${joinWords('a payé', amount, 'avec le compte bancaire professionnel')}${endingIn(lastFour)} selon les règles de l’espace de travail`,
    paidWithLedgerra: (amount) => joinWords('a payé', amount, 'avec Ledgerra'),
    automaticallyPaidWithLedgerra: (amount) => joinWords('a payé', amount, 'avec Ledgerra selon les règles de l’espace de travail'),
    business: 'Entreprise',
    businessBankAccount: (amount, lastFour) => `${joinWords('a payé', amount, 'avec le compte bancaire professionnel')}${endingIn(lastFour)}`,
    canceled: 'Paiement annulé',
    canceledRequest: (amount, submitterDisplayName) =>
        `a annulé le paiement${amount ? ` de ${amount}` : ''}, car ${submitterDisplayName || 'le destinataire'} n’a pas pu le recevoir à temps`,
    card: 'Carte',
    cash: 'Espèces',
    changeApprover: {
        title: 'Changer d’approbateur',
        subtitle: 'Comment voulez-vous changer l’approbateur de ce rapport ?',
        description: ({workflowSettingLink}) =>
            html`Vous pouvez aussi changer l’approbateur de façon permanente pour tous les rapports dans vos <a href="${workflowSettingLink}">paramètres de workflow</a>.`,
        changedApproverMessage: (managerID) => html`a modifié l’approbateur en <mention-user accountID="${managerID}"/>`,
        actions: {
            addApprover: 'Ajouter un approbateur',
            addApproverSubtitle: 'Demandez à une personne de plus d’approuver ce rapport.',
            bypassApprovers: 'Passer outre les approbateurs',
            bypassApproversSubtitle: 'Devenez l’approbateur final et passez outre toutes les personnes qui n’ont pas encore approuvé.',
        },
        addApprover: {
            subtitle: 'Choisissez l’approbateur supplémentaire de ce rapport.',
        },
    },
    changePolicyEducational: {
        reCategorize: 'Vérifiez les catégories de vos dépenses : le nouvel espace de travail peut en avoir d’autres.',
        workflows: 'Le rapport suit désormais le workflow d’approbation du nouvel espace de travail.',
    },
    changedTheExpense: 'a modifié la dépense',
    chooseWorkspace: 'Choisir un espace de travail',
    createExpense: 'Créer une dépense',
    date: 'Date',
    defaultRate: 'Taux par défaut',
    deleteConfirmation: () => ({one: 'Voulez-vous vraiment supprimer cette dépense ?', other: 'Voulez-vous vraiment supprimer ces dépenses ?'}),
    deleteExpense: () => ({one: 'Supprimer la dépense', other: 'Supprimer les dépenses'}),
    deleteReport: 'Supprimer le rapport',
    deleteReportConfirmation: 'Voulez-vous vraiment supprimer ce rapport ?',
    deletedTransaction: ({amount, merchant}) =>
        `a supprimé une dépense${amount || merchant ? ` (${merchant ? withComment({formattedAmount: amount, comment: merchant}) : amount})` : ''}`,
    didSplitAmount: (details) => `a divisé ${withComment(details)}`,
    done: 'Terminé',
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? 'Nous avons trouvé des dépenses qui sont peut-être des doublons. Vérifiez-les pour permettre l’approbation.'
            : 'Nous avons trouvé des dépenses qui sont peut-être des doublons. Vérifiez-les pour permettre l’envoi.',
    error: {
        endDateBeforeStartDate: 'La date de fin ne peut pas précéder la date de début.',
        endDateSameAsStartDate: 'La date de fin ne peut pas être la même que la date de début.',
        genericCreateFailureMessage: 'Une erreur inattendue a empêché l’envoi de cette dépense. Réessayez plus tard.',
        genericDeleteFailureMessage: 'Une erreur inattendue a empêché la suppression de cette dépense. Réessayez plus tard.',
        genericEditFailureMessage: 'Une erreur inattendue a empêché la modification de cette dépense. Réessayez plus tard.',
        genericHoldExpenseFailureMessage: 'Une erreur inattendue a empêché la suspension de cette dépense. Réessayez plus tard.',
        genericLumireadFailureMessage: 'La numérisation du reçu a échoué. Veuillez saisir les détails vous-même.',
        genericMergeFailureMessage: 'Une erreur inattendue a empêché la fusion de ces dépenses. Réessayez plus tard.',
        genericMoveFailureMessage: 'Une erreur inattendue a empêché le déplacement de cette dépense. Réessayez plus tard.',
        genericRejectExpenseFailureMessage: 'Une erreur inattendue a empêché le rejet de cette dépense. Réessayez plus tard.',
        genericUnholdExpenseFailureMessage: 'Une erreur inattendue a empêché de lever la suspension de cette dépense. Réessayez plus tard.',
        invalidAmount: 'Veuillez saisir un montant valide avant de continuer.',
        invalidCategoryLength: 'Le nom de la catégorie est trop long. Raccourcissez-le ou choisissez une autre catégorie.',
        invalidIntegerAmount: 'Veuillez saisir un montant entier avant de continuer.',
        invalidMerchant: 'Veuillez saisir un commerçant valide.',
        invalidQuantity: 'Veuillez saisir une quantité valide.',
        invalidSubrateLength: 'Il faut au moins un sous-taux.',
        invalidTagLength: 'Le nom du tag est trop long. Raccourcissez-le ou choisissez un autre tag.',
        invalidTaxAmount: ({amount}) => `Le montant maximal de la taxe est de ${amount}.`,
        noParticipantSelected: 'Veuillez choisir un participant.',
        other: 'Erreur inattendue. Veuillez réessayer plus tard.',
        quantityGreaterThanZero: 'La quantité doit être supérieure à zéro.',
        receiptDeleteFailureError: 'Une erreur inattendue a empêché la suppression de ce reçu. Réessayez plus tard.',
        receiptFailureMessageShort: 'Une erreur est survenue lors de l’envoi de votre reçu.',
    },
    expense: 'Dépense',
    expenseAmount: (details) => withComment(details),
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        const statuses = [
            scanningReceipts > 0 && `${scanningReceipts} en cours de numérisation`,
            pendingReceipts > 0 && `${pendingReceipts} en attente`,
        ].filter(Boolean);
        const status = statuses.length ? ` (${statuses.join(', ')})` : '';
        return {one: (count) => `${count} dépense${status}`, other: (count) => `${count} dépenses${status}`};
    },
    fieldPending: 'En attente...',
    firstDayText: () => ({one: (count) => `Premier jour : ${count} heure`, other: (count) => `Premier jour : ${count} heures`}),
    headsUp: 'Attention !',
    heldExpense: 'a suspendu cette dépense',
    holdEducationalTitle: 'À quoi sert une suspension ?',
    holdIsLeftBehind: 'Les dépenses suspendues restent de côté quand le reste du rapport est approuvé ou payé.',
    individual: 'Particulier',
    invalidDomainError: 'Vous avez saisi un domaine non valide. Saisissez un domaine valide pour continuer.',
    invoiceBusinessBank: (lastFour) => `Compte professionnel${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `Compte personnel${endingIn(lastFour)}`,
    invoiceReportName: ({linkedReportID}) => joinWords('Rapport de facture', linkedReportID && `#${linkedReportID}`),
    lastDayText: () => ({one: (count) => `Dernier jour : ${count} heure`, other: (count) => `Dernier jour : ${count} heures`}),
    leftReport: {
        held: ({expense}) => html`a laissé de côté une dépense suspendue de ${expense}`,
        moved: ({expense}) => html`a retiré ${expense} de ce rapport`,
        nowIn: ({reportUrl, reportName}) => html` (désormais dans <a href="${reportUrl}">${reportName}</a>)`,
        rejected: ({expense}) => html`a rejeté ${expense}`,
    },
    managerApproved: ({manager}) => joinWords(manager, 'a approuvé'),
    managerApprovedAmount: ({manager, amount}) => joinWords(manager, 'a approuvé', amount),
    moveExpenses: () => ({one: 'Déplacer la dépense', other: 'Déplacer des dépenses'}),
    moveExpensesError: 'Ces dépenses ne peuvent pas être déplacées vers ce rapport. Veuillez en choisir un autre.',
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`a déplacé ce rapport vers l’espace de travail <a href="${newParentReportUrl}">${toPolicyName}</a>`
            : html`a déplacé ce <a href="${movedReportUrl}">rapport</a> vers l’espace de travail <a href="${newParentReportUrl}">${toPolicyName}</a>`,
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        `a déplacé la dépense de votre espace personnel vers ${workspaceName ? `une discussion avec ${workspaceName}` : `« ${reportName} »`}`,
    movedFromReport: ({reportName}) => joinWords('a déplacé une dépense', reportName && `depuis « ${reportName} »`),
    movedOutOfTheirSpace: 'a déplacé cette dépense depuis son espace personnel',
    movedToPersonalSpace: 'a déplacé cette dépense vers votre espace personnel',
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`a déplacé cette dépense depuis <a href="${reportUrl}">${reportName}</a>` : 'a déplacé cette dépense',
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`a déplacé cette dépense vers <a href="${reportUrl}">${reportName}</a>` : 'a déplacé cette dépense',
    movedUnreportedTransaction: ({reportUrl}) => html`a déplacé cette dépense depuis votre <a href="${reportUrl}">espace personnel</a>`,
    name: 'Nom',
    newReport: 'Nouveau rapport',
    paidElsewhere: (amount) => (amount ? `a marqué ${amount} comme payés` : 'a marqué comme payé'),
    payElsewhere: ({formattedAmount} = {}) => (formattedAmount ? `Marquer ${formattedAmount} comme payés` : 'Marquer comme payé'),
    payWithPolicy: ({policyName, formattedAmount}) => joinWords('Payer', formattedAmount, 'via', policyName),
    payerOwes: ({payer}) => joinWords('À payer par', payer),
    payerOwesAmount: (amount, payer) => joinWords(payer, 'doit', amount),
    payerPaid: ({payer}) => joinWords(payer, 'a payé'),
    payerPaidAmount: (amount, payer) => joinWords(payer, 'a payé', amount),
    payerSettled: (amount) => joinWords(amount, 'payés'),
    payerSettledWithMissingBankAccount: (amount) => `${joinWords('a payé', amount)}. Ajoutez un compte bancaire pour recevoir votre paiement.`,
    payerSpent: ({payer}) => joinWords(payer, 'a dépensé'),
    payerSpentAmount: (amount, payer) => joinWords(payer, 'a dépensé', amount),
    pending: 'En attente',
    pendingMatch: 'Rapprochement en attente',
    percent: 'Pourcentage',
    publicDomainError: 'Vous avez saisi un domaine public. Saisissez un domaine privé pour continuer.',
    qty: 'Qté',
    rates: 'Taux',
    receiptMissingDetails: 'Détails manquants sur le reçu',
    receiptScanning: () => ({one: 'Numérisation du reçu...', other: 'Numérisation des reçus...'}),
    receiptScanningFailed: 'La numérisation du reçu a échoué. Veuillez saisir les détails vous-même.',
    receiptStatusTitle: 'Numérisation...',
    reject: {
        reportActions: {
            markedAsResolved: 'a marqué le motif du rejet comme résolu',
            rejectedExpense: 'a rejeté cette dépense',
        },
    },
    removeThisExpense: 'Retirer cette dépense',
    removedTheRequest: ({valueName, oldValueToDisplay}) => `${nameField(valueName)} (auparavant ${oldValueToDisplay})`,
    reopenExportedReportConfirmation: ({connectionName}) =>
        `Ce rapport a déjà été exporté vers ${connectionName || 'votre logiciel de comptabilité'}. Les modifications faites maintenant n’y apparaîtront pas. Voulez-vous quand même le rouvrir ?`,
    reopenReport: 'Rouvrir le rapport',
    routedDueToDEW: ({to}) => `rapport acheminé vers ${to} en raison d'un workflow d'approbation personnalisé`,
    selectUnreportedExpense: 'Choisissez au moins une dépense à ajouter au rapport.',
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `a défini ${nameField(translatedChangedField)} : ${newMerchant}, ce qui porte le montant à ${newAmountToDisplay}`,
    setTheRequest: ({valueName, newValueToDisplay}) => `${nameField(valueName)} : ${newValueToDisplay}`,
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `Payer ${formattedAmount} en tant qu’entreprise` : 'Payer avec un compte professionnel'),
    settleInvoiceBusiness: (amount, lastFour) => `${joinWords('a payé', amount, 'avec un compte professionnel')}${endingIn(lastFour)}`,
    settleInvoicePersonal: (amount, lastFour) => `${joinWords('a payé', amount, 'avec un compte personnel')}${endingIn(lastFour)}`,
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `Payer ${formattedAmount} en tant que particulier` : 'Payer avec un compte personnel'),
    settleWallet: ({formattedAmount} = {}) => joinWords('Payer', formattedAmount, 'avec le portefeuille'),
    settledLedgerra: 'Payé',
    split: 'Diviser',
    splitDone: 'Divisé',
    splitByDate: 'Diviser par date',
    splitDateRange: ({startDate, endDate, count}) => `Du ${startDate} au ${endDate} (${count} jours)`,
    splitDates: 'Dates de la division',
    splitExpenseOfCard: 'Aucune part ne peut dépasser ce que la carte a payé.',
    splitExpenseOneMoreSplit: 'Veuillez ajouter au moins une part de plus.',
    splitExpenseZeroAmount: 'Chaque part doit avoir un montant différent de zéro.',
    submitsTo: ({name}) => `Soumet à ${name}`,
    taxRate: 'Taux de taxe',
    threadExpenseReportName: ({formattedAmount, comment}) => joinWords(formattedAmount, comment && `pour ${comment}`),
    totalAmountGreaterThanOriginal: ({amount}) => `Le montant total dépasse la dépense d’origine de ${amount}.`,
    totalAmountLessThanOriginal: ({amount}) => `Le montant total est inférieur de ${amount} à la dépense d’origine.`,
    trackDistance: 'Noter une distance',
    trackedAmount: (details) => `a noté ${withComment(details)}`,
    tripLengthText: () => ({one: (count) => `Voyage : ${count} journée complète`, other: (count) => `Voyage : ${count} journées complètes`}),
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `Ce rapport a déjà été exporté vers ${accountingIntegration || 'votre logiciel de comptabilité'}. Les modifications faites maintenant n’y apparaîtront pas. Voulez-vous quand même annuler son approbation ?`,
    unheldExpense: 'a levé la suspension de cette dépense',
    unholdWhenReady: 'Levez leur suspension quand tout est clair.',
    unreportedTransaction: ({reportUrl}) => html`a déplacé cette dépense vers votre <a href="${reportUrl}">espace personnel</a>`,
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `a modifié ${nameField(translatedChangedField)} : ${newMerchant} (auparavant ${oldMerchant}), ce qui porte le montant à ${newAmountToDisplay} (auparavant ${oldAmountToDisplay})`,
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) =>
        `${nameField(valueName)} : ${newValueToDisplay} (auparavant ${oldValueToDisplay})`,
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `a lancé le paiement, mais attend que ${submitterDisplayName || 'le destinataire'} ajoute un compte bancaire`,
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `a lancé le paiement, mais attend que ${submitterDisplayName || 'le destinataire'} active son portefeuille Ledgerra`,
    whatIsHoldExplain: 'Suspendez une dépense pour demander des précisions avant qu’elle soit approuvée ou payée.',
    hold: 'Suspendre',
    unhold: 'Lever la suspension',
    holdExpense: () => ({one: 'Suspendre la dépense', other: 'Suspendre les dépenses'}),
    markAsCash: 'Marquer comme espèces',
    markAsResolved: 'Marquer comme résolu',
    reviewDuplicates: 'Vérifier les doublons',
    viewDetails: 'Voir les détails',
    editSplits: 'Modifier les parts',
    changeWorkspace: 'Changer d’espace de travail',
    expenseOnHold: 'Cette dépense a été suspendue. Consultez les commentaires pour connaître la suite.',
    expensesOnHold: 'Toutes les dépenses ont été suspendues. Consultez les commentaires pour connaître la suite.',
    receiptScanInProgressDescription: 'Le reçu est en cours de numérisation. Revenez plus tard ou saisissez les détails maintenant.',
    transactionPendingDescription: 'Ce paiement par carte est en attente. Sa comptabilisation peut prendre quelques jours.',
    transactionsPendingDescription: 'Ces paiements par carte sont en attente. Leur comptabilisation peut prendre quelques jours.',
    pendingMatchWithCreditCardDescription: 'Ce reçu attend son paiement par carte. S’il n’y en a pas, marquez-le comme espèces.',
};
