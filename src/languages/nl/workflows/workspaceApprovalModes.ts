/*
 * Dutch names for the approval modes of a workspace. The billcom name is read from the shared
 * constants, so it stays the same as where those constants are used elsewhere.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const workspaceApprovalModes: TranslationTable['workspaceApprovalModes'] = {
    submitAndClose: 'Verzenden en sluiten',
    submitAndApprove: 'Indienen en goedkeuren',
    advanced: 'GEAVANCEERD',
    dynamicExternal: 'DYNAMISCH_EXTERN',
    smartReport: 'SMARTRAPPORT',
    billcom: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY.billCom,
};
