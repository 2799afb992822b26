import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Nieuwe goedkeuringsworkflow',
    createSubtitle: 'Controleer wie goedkeurt, en in welke volgorde.',
    editTitle: 'Goedkeuringsworkflow bewerken',
    editSubtitle: 'Wijzig wie goedkeurt, en in welke volgorde.',
    create: 'Workflow toevoegen',
    delete: 'Workflow verwijderen',
    deletePrompt: 'De leden gaan terug naar de standaardworkflow. Rapporten die ze al hebben ingediend, blijven bij wie ze heeft.',
    expensesFromSubtitle: 'Wiens uitgaven volgen deze route?',
    noMembers: 'Iedereen heeft een eigen workflow',
    noMembersSubtitle: 'Open de workflow van de mensen die je zoekt en wijzig die daar.',
    approverSubtitle: 'Wie keurt hun rapporten goed?',
    noApprovers: 'Niemand meer om goed te keuren',
    noApproversSubtitle: 'Nodig meer mensen uit voor de werkruimte om uit hen een goedkeurder te kiezen.',
};
