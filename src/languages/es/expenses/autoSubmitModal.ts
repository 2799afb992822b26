import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Tus gastos se han enviado',
    description: 'Los gastos sin problemas se envían solos.',
    submittedExpensesTitle: 'Gastos enviados',
    submittedExpensesDescription: 'Los ha recibido tu aprobador. Puedes editarlos hasta que se aprueben.',
    pendingExpensesTitle: 'Gastos pendientes',
    pendingExpensesDescription: 'Los gastos de tarjeta pendientes esperan en un informe aparte hasta que se contabilicen.',
};
