import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Passer au forfait inférieur',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `À partir de votre prochaine facture du ${date}, un mois coûte ${newPrice} au lieu de ${oldPrice} par ${isPerMember ? 'membre' : 'membre actif'}.`,
    newTotal: ({count, total}) => ({
        one: `Cela fait ${total} hors taxe.`,
        other: `Pour vos ${count} membres, cela fait ${total} hors taxe.`,
    }),
    feeds: {
        title: 'Retirez d’abord un flux de cartes',
        prompt: 'Le forfait Tavrin comprend un seul flux de cartes d’entreprise. Retirez les autres, puis changez de forfait.',
        show: 'Afficher les flux de cartes',
    },
    commonFeatures: {
        title: 'Passer au forfait Tavrin',
        note: 'Si vous passez au forfait inférieur, vous perdrez notamment l’accès à ces fonctionnalités :',
        benefits: {
            note: 'Pour comparer nos forfaits en détail, consultez notre',
            pricingPage: 'page des tarifs',
            confirm: 'Voulez-vous vraiment changer de forfait et supprimer vos configurations ?',
            warning: 'Cette action est définitive.',
            benefit1: 'Connexions comptables (sauf QuickBooks Online et Xero)',
            benefit2: 'Règles de dépenses intelligentes',
            benefit3: 'Workflows d’approbation à plusieurs niveaux',
            benefit4: 'Contrôles de sécurité renforcés',
            headsUp: 'Attention !',
            multiWorkspaceNote:
                'Vous devez faire passer tous vos espaces de travail au forfait inférieur avant votre premier paiement mensuel pour commencer un abonnement au tarif Tavrin. Cliquez sur',
            selectStep: '> sélectionnez chaque espace de travail > changez le type de forfait en',
        },
    },
    completed: {
        headline: 'Votre espace de travail est passé au forfait inférieur',
        description:
            'Vous avez d’autres espaces de travail avec le forfait Vorrant. Pour être facturé(e) au tarif Tavrin, vous devez tous les faire passer au forfait inférieur.',
        gotIt: 'Compris, merci',
    },
};
