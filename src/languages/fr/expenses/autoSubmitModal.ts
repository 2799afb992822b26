import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: 'Vos dépenses sont soumises',
    description: 'Les dépenses sans problème sont envoyées toutes seules.',
    submittedExpensesTitle: 'Dépenses soumises',
    submittedExpensesDescription: 'Elles ont été envoyées à votre approbateur. Vous pouvez encore les modifier tant qu’elles ne sont pas approuvées.',
    pendingExpensesTitle: 'Dépenses en attente',
    pendingExpensesDescription: 'Les dépenses par carte encore en attente restent dans un rapport à part jusqu’à leur comptabilisation.',
};
