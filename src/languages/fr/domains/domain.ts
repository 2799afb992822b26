import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const domain: TranslationTable['domain'] = {
    accessRestricted: {
        title: 'Accès restreint',
        heading: 'Seuls les admins peuvent modifier ce domaine',
        subtitle: ({domainName}) =>
            html`<muted-text>Les admins de <strong>${domainName}</strong> s’occupent de ces fonctionnalités. Adressez-vous à l’un d’eux si vous avez besoin d’un changement.</muted-text>`,
        accountCreationAndDeletion: 'Création et suppression de comptes',
        companyCardManagement: 'Gestion des cartes d’entreprise',
        samlSSO: 'SSO SAML',
        workspaceCreation: 'Création d’espaces de travail',
    },
    add: {
        title: 'Ajouter un domaine',
        prompt: 'Saisissez le domaine de votre entreprise, tel qu’il figure après le @ dans vos adresses e-mail.',
        name: 'Nom de domaine',
        addedTitle: 'Domaine ajouté !',
        addedSubtitle: ({domainName}) => `Montrez maintenant que ${domainName} appartient à votre entreprise. Vous pouvez aussi le faire plus tard.`,
        later: 'Plus tard',
    },
    admins: {
        title: 'Admins',
        find: 'Rechercher un admin',
        admin: 'Admin',
        chooseSomebody: 'Veuillez choisir qui devient admin.',
        consolidatedDomainBilling: 'Facturation consolidée du domaine',
        empty: 'Pas encore d’admins',
        primaryContact: 'Contact principal',
        primaryContactPrompt: 'Nous écrivons à cet admin quand quelque chose concernant le domaine demande de l’attention.',
        addAdmin: 'Ajouter un admin',
        addAdminError: 'Nous n’avons pas pu ajouter ce membre comme admin. Veuillez réessayer.',
        consolidatedDomainBillingError: 'Nous n’avons pas pu modifier la facturation consolidée du domaine. Veuillez réessayer plus tard.',
        setPrimaryContactError: 'Nous n’avons pas pu définir le contact principal. Veuillez réessayer plus tard.',
        settings: 'Paramètres',
    },
    consolidatedDomainBillingDescription: (domainName) =>
        html`<comment><muted-text-label>Quand cette option est activée, le contact principal paie pour tous les espaces de travail dont des membres de <strong>${domainName}</strong> sont propriétaires et reçoit tous les reçus de facturation.</muted-text-label></comment>`,
    enhancedSecurity: {
        title: 'Sécurité renforcée',
        subtitle: 'Exigez l’authentification unique des membres de votre domaine, payez ensemble leurs espaces de travail, et plus encore.',
        enable: 'Activer',
    },
    goToDomain: 'Aller au domaine',
    notVerified: 'Non vérifié',
    retry: 'Réessayer',
    saml: 'SAML',
    samlConfigurationDetails: {
        title: 'Détails de la configuration SAML',
        subtitle: 'Connectez Ledgerra au fournisseur d’identité de votre entreprise.',
        metadata: 'Métadonnées du fournisseur d’identité',
        metadataHint: 'Collez tout le fichier XML que vous donne votre fournisseur d’identité.',
        scimToken: 'Jeton SCIM',
        scimTokenPrompt: 'Votre fournisseur d’identité a besoin de ce jeton pour ajouter et retirer des membres. Traitez-le comme un mot de passe.',
        fetchError: 'Nous n’avons pas pu récupérer les détails de la configuration SAML.',
        revealToken: 'Afficher le jeton',
        setMetadataGenericError: 'Nous n’avons pas pu enregistrer les métadonnées SAML.',
    },
    samlFeatures: {
        title: 'Connexion avec SAML',
        oneSignIn: 'Une seule connexion pour tous les outils de votre entreprise',
        control: 'Vous décidez qui a accès',
        noCodes: 'Plus de codes magiques à attendre',
    },
    samlLogin: {
        title: 'Connexion SAML',
        subtitle: ({domainName}) => `Comment se connectent les membres qui ont une adresse ${domainName}.`,
        enable: 'Activer la connexion SAML',
        require: 'Exiger la connexion SAML',
        requirePrompt:
            'Les membres ne pourront plus se connecter avec un code magique. Avant d’activer cette option, vérifiez dans un autre navigateur que la connexion SAML fonctionne.',
        enableError: 'Nous n’avons pas pu mettre à jour le paramètre SAML.',
        requireWithEmptyMetadataError: 'Ajoutez ci-dessous les métadonnées de votre fournisseur d’identité avant d’exiger SAML.',
    },
    subtitle: ({domainName}) =>
        html`<muted-text>Le <a href="${CONST.SAML_HELP_URL}">SSO SAML</a> est une fonctionnalité de sécurité qui vous permet de mieux contrôler la façon dont les membres ayant une adresse <strong>${domainName}</strong> se connectent à Ledgerra. Pour l’activer, vous devez prouver que vous êtes un admin autorisé de l’entreprise.</muted-text>`,
    verifyDomain: {
        title: 'Vérifier le domaine',
        prompt: ({domainName}) => html`<muted-text>Montrez que <strong>${domainName}</strong> appartient à votre entreprise.</muted-text>`,
        openSettings: ({domainName}) => html`Rendez-vous chez le prestataire où <strong>${domainName}</strong> est enregistré et ouvrez ses paramètres DNS.`,
        addRecord: 'Ajoutez un nouvel enregistrement TXT avec cette valeur :',
        save: 'Enregistrez-le, puis revenez ici pour vérifier le domaine.',
        patience: 'L’enregistrement peut mettre jusqu’à un jour à être visible. Vous pouvez fermer cette page entre-temps, le code reste le même.',
        verifiedTitle: 'Domaine vérifié !',
        verifiedSubtitle: ({domainName}) =>
            `${domainName} appartient à votre entreprise. Vous pouvez maintenant configurer SAML et d’autres fonctionnalités de sécurité.`,
        codeFetchError: 'Nous n’avons pas pu récupérer le code de vérification.',
        genericError: 'Nous n’avons pas pu vérifier votre domaine. Réessayez, et contactez Dovetta si le problème persiste.',
    },
};
