import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Vous n’avez aucun espace de travail',
    subtitle: 'Suivez des reçus, remboursez des dépenses, gérez des voyages, envoyez des factures et plus encore.',
    createAWorkspaceCTA: 'Commencer',
    features: {
        trackAndCollect: 'Suivre et rassembler les reçus',
        reimbursements: 'Rembourser les employés',
        companyCards: 'Gérer les cartes d’entreprise',
    },
    notFound: 'Aucun espace de travail trouvé',
    description: 'Les salons sont parfaits pour discuter et travailler à plusieurs. Pour commencer, créez ou rejoignez un espace de travail',
};
