/*
 * Fixed Spanish texts that send the user elsewhere when a workspace has a custom approval
 * workflow.
 */
import type {TranslationTable} from '../../types';

export const customApprovalWorkflow: TranslationTable['customApprovalWorkflow'] = {
    title: 'Flujo de aprobación personalizado',
    description: 'Tu empresa tiene un flujo de aprobación personalizado en este espacio de trabajo. Realiza esta acción en Ledgerra Classic.',
    goToLedgerraClassic: 'Cambiar a Ledgerra Classic',
};
