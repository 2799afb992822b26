import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'par membre et par mois.';
const PER_ACTIVE_MEMBER = 'par membre actif et par mois.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Indemnités journalières',
        description:
            'Les indemnités journalières sont un excellent moyen de garder des frais quotidiens conformes et prévisibles quand vos employés voyagent. Profitez de taux personnalisés, de catégories par défaut et de détails plus précis comme les destinations et les sous-taux.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les indemnités journalières sont réservées au forfait Vorrant, à partir de'),
    },
    travel: {
        title: 'Voyages',
        description:
            'Ledgerra Travel est une nouvelle plateforme de réservation et de gestion des voyages d’affaires, où les membres peuvent réserver des hébergements, des vols, des transports et plus encore.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les voyages sont disponibles avec le forfait Tavrin, à partir de'),
    },
    categories: {
        title: 'Catégories',
        description: 'Les catégories montrent où part votre argent. Utilisez celles qui sont fournies avec un espace de travail, ou ajoutez les vôtres.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les catégories sont disponibles avec le forfait Tavrin, à partir de'),
    },
    reports: {
        title: 'Rapports',
        description: 'Les rapports vous permettent de regrouper les dépenses pour mieux les suivre et les organiser.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les rapports sont disponibles avec le forfait Tavrin, à partir de'),
    },
    multiLevelTags: {
        title: 'Tags à plusieurs niveaux',
        description:
            'Les tags à plusieurs niveaux vous aident à suivre les dépenses avec plus de précision. Donnez plusieurs tags à chaque ligne, comme le département, le client ou le centre de coûts, pour saisir tout le contexte de chaque dépense. Vos rapports, vos workflows d’approbation et vos exports comptables gagnent en détail.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les tags à plusieurs niveaux sont réservés au forfait Vorrant, à partir de'),
    },
    distanceRates: {
        title: 'Taux de distance',
        description: 'Créez et gérez vos propres taux, comptez en miles ou en kilomètres, et définissez des catégories par défaut pour les frais de distance.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les taux de distance sont disponibles avec le forfait Tavrin, à partir de'),
    },
    auditor: {
        title: 'Auditeur',
        description: 'Les auditeurs ont accès à tous les rapports en lecture seule, pour une visibilité complète et un contrôle de la conformité.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les auditeurs sont réservés au forfait Vorrant, à partir de'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Plusieurs niveaux d’approbation',
        description:
            'Les niveaux d’approbation multiples sont destinés aux entreprises où plusieurs personnes doivent approuver un rapport avant son remboursement.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les niveaux d’approbation multiples sont réservés au forfait Vorrant, à partir de'),
    },
    reportFields: {
        title: 'Champs de rapport',
        description:
            'Les champs de rapport vous permettent d’indiquer des informations au niveau du rapport, à la différence des tags, qui appartiennent à une seule dépense. Ils peuvent contenir des noms de projets, des voyages d’affaires, des lieux et plus encore.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les champs de rapport sont réservés au forfait Vorrant, à partir de'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Titres de rapport verrouillés',
        description: 'Gardez les titres de rapport sous la forme que vous avez définie, pour que les membres ne puissent pas les modifier.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les titres de rapport verrouillés sont réservés au forfait Vorrant, à partir de'),
    },
    preventSelfApproval: {
        title: 'Pas d’auto-approbation',
        description: 'Assurez-vous que quelqu’un d’autre vérifie chaque rapport avant qu’il soit payé.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('L’interdiction de l’auto-approbation est réservée au forfait Vorrant, à partir de'),
    },
    autoApproveCompliantReports: {
        title: 'Approbation automatique',
        description: 'Approuvez sans lever le petit doigt les rapports qui respectent toutes les règles, jusqu’au montant de votre choix.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('L’approbation automatique est réservée au forfait Vorrant, à partir de'),
    },
    autoPayApprovedReports: {
        title: 'Paiement automatique',
        description: 'Payez les rapports approuvés sans lever le petit doigt, jusqu’au montant de votre choix.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Le paiement automatique est réservé au forfait Vorrant, à partir de'),
    },
    rules: {
        title: 'Règles',
        description: 'Les règles agissent en arrière-plan et gardent vos dépenses sous contrôle : vous pouvez leur confier les détails.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les règles sont réservées au forfait Vorrant, à partir de'),
    },
    approvals: {
        title: 'Approbations',
        description:
            'Vous voulez un niveau d’approbation de plus, ou simplement qu’une autre personne regarde les plus grosses dépenses ? Les approbations sont là pour ça.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les approbations sont disponibles avec le forfait Tavrin, à partir de'),
    },
    glCodes: {
        title: 'Codes GL',
        description: 'Ajoutez des codes GL à vos catégories et à vos tags pour exporter facilement les dépenses vers vos logiciels de comptabilité et de paie.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les codes GL sont réservés au forfait Vorrant, à partir de'),
    },
    glAndPayrollCodes: {
        title: 'Codes GL et codes de paie',
        description:
            'Ajoutez des codes GL et des codes de paie à vos catégories pour exporter facilement les dépenses vers vos logiciels de comptabilité et de paie.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les codes GL et les codes de paie sont réservés au forfait Vorrant, à partir de'),
    },
    taxCodes: {
        title: 'Codes fiscaux',
        description: 'Ajoutez des codes fiscaux à vos taxes pour exporter facilement les dépenses vers vos logiciels de comptabilité et de paie.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les codes fiscaux sont réservés au forfait Vorrant, à partir de'),
    },
    companyCards: {
        title: 'Cartes d’entreprise illimitées',
        description:
            'Besoin d’ajouter d’autres flux de cartes ? Débloquez un nombre illimité de cartes d’entreprise pour synchroniser les transactions de tous les grands émetteurs.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Les cartes d’entreprise illimitées sont réservées au forfait Vorrant, à partir de'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Profitez d’une synchronisation automatique et de moins de saisie avec l’intégration QuickBooks Desktop.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop est réservé au forfait Vorrant, à partir de'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Profitez d’une synchronisation automatique et de moins de saisie avec l’intégration NetSuite. Obtenez en temps réel une vue approfondie de vos finances, y compris des projets et des clients.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite est réservé au forfait Vorrant, à partir de'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Profitez d’une synchronisation automatique et de moins de saisie avec l’intégration Sage Intacct. Obtenez en temps réel une vue approfondie de vos finances, avec vos propres dimensions.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct est réservé au forfait Vorrant, à partir de'),
    },
    completed: {
        headline: 'Votre espace de travail est passé au forfait supérieur !',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>${policyName} est passé au forfait Vorrant ! <a href="${subscriptionLink}">Consultez votre abonnement</a> pour plus de détails.</centered-text>`,
        categorizeMessage: 'Vous êtes passé(e) au forfait Tavrin. Vous pouvez maintenant catégoriser vos dépenses !',
        travelMessage: 'Vous êtes passé(e) au forfait Tavrin. Vous pouvez maintenant réserver et gérer des voyages !',
        distanceRateMessage: 'Vous êtes passé(e) au forfait Tavrin. Vous pouvez maintenant changer le taux de distance !',
        gotIt: 'Compris, merci',
        createdWorkspace: 'Vous avez créé un espace de travail !',
    },
    commonFeatures: {
        title: 'Passer au forfait Vorrant',
        note: 'Débloquez nos fonctionnalités les plus puissantes, notamment :',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Le forfait Vorrant commence à <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">En savoir plus</a> sur nos forfaits et nos tarifs.</muted-text>`,
            benefit1: 'Connexions comptables avancées (NetSuite, Sage Intacct et plus encore)',
            benefit2: 'Règles de dépenses intelligentes',
            benefit3: 'Workflows d’approbation à plusieurs niveaux',
            benefit4: 'Contrôles de sécurité renforcés',
            toUpgrade: 'Pour changer de forfait, cliquez sur',
            selectWorkspace: 'puis sélectionnez un espace de travail et changez le type de forfait en',
        },
        upgradeWorkspaceWarning: 'Impossible de passer au forfait supérieur',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt:
            'Votre entreprise a limité la création d’espaces de travail. Adressez-vous à un admin pour obtenir de l’aide.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Passez au forfait supérieur pour utiliser cette fonctionnalité, ou <a href="${subscriptionLink}">apprenez-en plus</a> sur nos forfaits et nos tarifs.</muted-text>`,
    upgradeToUnlock: 'Débloquer cette fonctionnalité',
    nextBill: (date) => `Le nouveau prix s’applique à partir de votre prochaine facture, le ${date}.`,
};
