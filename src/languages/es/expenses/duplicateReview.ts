import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: 'Puede que sean la misma compra. Conserva uno de los gastos, o todos si son diferentes.',
    someAreSettled: 'Puede que sean la misma compra. Los que ya están aprobados o pagados no se pueden cambiar.',
    keepAll: 'Conservar todos',
    questions: {
        merchant: '¿Qué comerciante quieres conservar?',
        category: '¿Qué categoría quieres conservar?',
        tag: '¿Qué etiqueta quieres conservar?',
        description: '¿Qué descripción quieres conservar?',
        taxCode: '¿Qué tasa de impuesto quieres conservar?',
        billable: '¿Este gasto es facturable?',
        reimbursable: '¿Este gasto es reembolsable?',
    },
    confirmMerge: 'Se conservará este gasto y se eliminarán sus duplicados.',
    confirmResolve: 'Se conservará este gasto. Sus duplicados quedarán retenidos para que los elimine quien los envió.',
};
