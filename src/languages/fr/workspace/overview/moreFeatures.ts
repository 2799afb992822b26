import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Plus de fonctionnalités',
    subtitle: 'Activez ce dont votre entreprise a besoin. Chaque fonctionnalité a ensuite sa propre page dans le menu.',
    spendSection: {title: 'Dépenser', subtitle: 'Comment vos membres dépensent et sont remboursés.'},
    organizeSection: {title: 'Organiser', subtitle: 'Ce qui distingue vos dépenses dans la comptabilité.'},
    manageSection: {title: 'Gérer', subtitle: 'Qui approuve et paie, et ce qui est signalé.'},
    integrateSection: {title: 'Connecter', subtitle: 'Des services qui fonctionnent avec cet espace de travail.'},
    needsPlan: ({plan}) => `Forfait ${plan}`,
    categories: {
        title: 'Catégories',
        subtitle: 'Classez les dépenses selon leur objet.',
        disablePrompt:
            'Toutes les catégories seront désactivées. Quand vous les réactiverez, elles seront toutes activées, même celles que vous aviez désactivées une par une.',
    },
    companyCards: {
        title: 'Cartes d’entreprise',
        subtitle: 'Importez les paiements des cartes que votre entreprise possède déjà.',
        error: {feedNameRequired: 'Veuillez saisir un nom pour le flux de cartes.'},
    },
    connections: {title: 'Comptabilité', subtitle: 'Gardez votre logiciel de comptabilité à jour.'},
    distanceRates: {
        title: 'Taux de distance',
        subtitle: 'Définissez ce qui est payé par mile ou par kilomètre.',
        disablePrompt: 'Seul le premier taux reste activé. Les dépenses qui en utilisent un autre seront signalées.',
    },
    invoices: {title: 'Factures', subtitle: 'Envoyez des factures et faites-vous payer.'},
    ledgerraCard: {title: 'Carte Ledgerra', subtitle: 'Émettez des cartes avec leurs propres limites.'},
    perDiem: {title: 'Indemnités journalières', subtitle: 'Payez un montant fixe par jour de voyage.'},
    receiptPartners: {title: 'Partenaires de reçus', subtitle: 'Recevez les reçus des services que vos membres utilisent.'},
    reportFields: {title: 'Champs de rapport', subtitle: 'Demandez plus que des dépenses dans chaque rapport.'},
    rules: {
        title: 'Règles',
        subtitle: 'Fixez des limites, et chaque dépense est vérifiée.',
        disablePrompt:
            'Les limites de montant, de reçu et d’ancienneté des dépenses seront supprimées. L’auto-approbation sera permise, les nouvelles dépenses en espèces seront remboursées et les rapports n’iront plus aux approbateurs des catégories.',
    },
    tags: {
        title: 'Tags',
        subtitle: 'Associez les dépenses à des projets, des clients ou des lieux.',
        disablePrompt: 'Tous les tags seront désactivés. Quand vous en aurez de nouveau besoin, activez-les sur leur page.',
    },
    taxes: {title: 'Taxes', subtitle: 'Suivez les taxes que vous pouvez récupérer.'},
    travel: {
        title: 'Voyages',
        subtitle: 'Laissez vos membres réserver leurs voyages ici.',
        getStarted: {
            title: 'Voyagez avec Ledgerra',
            subtitle: 'Dites-nous quelques mots sur votre entreprise, et vos membres pourront réserver leurs voyages ici.',
            ctaText: 'Commencer',
        },
        reviewingRequest: {
            title: 'Nous avons reçu votre demande',
            subtitle: 'Nous vérifions les informations de votre entreprise et vous préviendrons dès que vous pourrez réserver.',
            ctaText: 'Demande envoyée',
        },
    },
    workflows: {
        title: 'Workflows',
        subtitle: 'Décidez comment les rapports sont soumis, approuvés et payés.',
        disablePrompt: 'Les rapports ne seront plus soumis automatiquement, ni approuvés ou payés ici. Vos paramètres à ce sujet seront supprimés.',
    },
    disableTitle: ({feature}) => `Désactiver « ${feature} » ?`,
    disable: 'Désactiver',
    locked: {
        title: 'Encore en cours d’utilisation',
        connected: ({connectionName}) => `Cet espace de travail est connecté à ${connectionName}. Déconnectez-le d’abord.`,
        imported: ({connectionName}) => `Ces éléments sont importés depuis ${connectionName}. Modifiez-y ce qui est importé, ou déconnectez-le d’abord.`,
        companyCards: 'Cet espace de travail importe des cartes d’entreprise. Retirez d’abord leurs flux.',
        ledgerraCard: 'Des cartes sont en cours d’utilisation. Désactivez-les d’abord.',
        receiptPartners: 'Cet espace de travail est connecté à un partenaire de reçus. Déconnectez-le d’abord.',
        manage: 'Gérer les paramètres',
    },
};
