import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Nouveau workflow d’approbation',
    createSubtitle: 'Vérifiez qui approuve, et dans quel ordre.',
    editTitle: 'Modifier le workflow d’approbation',
    editSubtitle: 'Changez qui approuve, et dans quel ordre.',
    create: 'Ajouter le workflow',
    delete: 'Supprimer le workflow',
    deletePrompt: 'Ses membres reviennent au workflow par défaut. Les rapports déjà soumis restent chez la personne qui les a.',
    expensesFromSubtitle: 'Quels membres suivent ce workflow ?',
    noMembers: 'Tout le monde a déjà son propre workflow',
    noMembersSubtitle: 'Ouvrez le workflow des personnes que vous cherchez et modifiez-le.',
    approverSubtitle: 'Qui doit approuver leurs rapports ?',
    noApprovers: 'Plus personne pour approuver',
    noApproversSubtitle: 'Invitez d’autres personnes dans l’espace de travail pour choisir un approbateur parmi elles.',
};
