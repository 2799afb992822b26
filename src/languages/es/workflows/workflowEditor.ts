import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Nuevo flujo de aprobación',
    createSubtitle: 'Comprueba quién aprueba y en qué orden.',
    editTitle: 'Editar flujo de aprobación',
    editSubtitle: 'Cambia quién aprueba y en qué orden.',
    create: 'Añadir flujo',
    delete: 'Eliminar flujo',
    deletePrompt: 'Sus miembros vuelven al flujo predeterminado. Los informes que han enviado se quedan con quien los tiene.',
    expensesFromSubtitle: '¿Quiénes deben enviar sus gastos por este flujo?',
    noMembers: 'Todos tienen su propio flujo',
    noMembersSubtitle: 'Abre el flujo de las personas que buscas y cámbialo allí.',
    approverSubtitle: '¿Quién debe aprobar sus informes?',
    noApprovers: 'No queda nadie que pueda aprobar',
    noApproversSubtitle: 'Invita a más personas al espacio de trabajo para elegir entre ellas un aprobador.',
};
