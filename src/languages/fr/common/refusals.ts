import type {TranslationTable} from '../../types';

export const refusals: TranslationTable['refusals'] = {
    notAllowed: 'Vous n’avez pas l’autorisation de faire cela.',
    gone: 'Cet élément n’existe plus, ou vous ne pouvez plus le voir.',
    noMember: 'Vous n’êtes plus membre de cet espace de travail.',
    needsUpperPlan: 'Il faut pour cela le forfait Vorrant.',
    limitedAccess: 'Votre accès à ce compte ne le permet pas.',
    accountLocked: 'Ce compte est verrouillé. Il faut d’abord le déverrouiller.',
    amountChanged: 'Le montant a changé entre-temps. Veuillez le vérifier de nouveau.',
    noAccount: 'Il n’y a pas encore de compte bancaire ni de portefeuille pour payer. Veuillez d’abord en configurer un.',
    onHold: 'Certaines dépenses sont suspendues. Choisissez dans le rapport ce que vous en faites.',
    receiptScanning: 'Un reçu est en cours de numérisation. Veuillez attendre la fin.',
    reportOpen: 'Ce rapport n’a pas été soumis, ou son envoi a été annulé.',
    reportSubmitted: 'Ce rapport n’a pas encore été approuvé.',
    reportForwarded: 'Ce rapport est déjà chez l’approbateur suivant.',
    reportApproved: 'Ce rapport a déjà été approuvé.',
    reportPaid: 'Ce rapport a déjà été payé.',
    reportClosed: 'Ce rapport est déjà clôturé.',
    domainTaken: 'Une autre entreprise a déjà vérifié ce domaine.',
    domainNotVerified: 'Veuillez d’abord vérifier le domaine.',
    noDomainRecord: 'L’enregistrement TXT est encore introuvable. Un nouvel enregistrement peut mettre jusqu’à un jour à apparaître : réessayez plus tard.',
    wrongDomainRecord:
        'Le domaine a bien un enregistrement de vérification, mais avec un autre code. Copiez le code ci-dessus et remplacez la valeur de l’enregistrement.',
    wrongSAMLMetadata: 'Ce ne sont pas les métadonnées d’un fournisseur d’identité. Collez tout le fichier XML qu’il vous fournit.',
};
