import {CONST} from '@/CONST';

type Kind = keyof typeof CONST.CUSTOM_FIELD_KEYS;

const {customField1, customField2} = CONST.CUSTOM_FIELD_KEYS;

/** What a workspace notes about each member, such as their number in the payroll. */
export const CUSTOM_FIELDS = [
    {kind: 'customField1', field: customField1, label: 'workspace.common.customField1'},
    {kind: 'customField2', field: customField2, label: 'workspace.common.customField2'},
] as const satisfies ReadonlyArray<{kind: Kind; field: string; label: string}>;
