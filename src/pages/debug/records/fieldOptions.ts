import {CONST} from '@/CONST';
import {getTagNamesFromTagsLists} from '@/libs/model/PolicyUtils';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {ConstantTable} from '../DebugUtils/checks';
import {type FormType, RECORD_FIELDS} from '../DebugUtils/fields';

const isFormType = (name: string): name is FormType => Object.hasOwn(RECORD_FIELDS, name);

/** The values that a field can have: those of a table, or what the workspace has. Nothing for a field that takes any. */
export function listFieldOptions(formType: string, fieldName: string, policyID: string | undefined): ConstantTable | undefined {
    const ofWorkspace: Readonly<Record<string, () => readonly string[]>> =
        formType === CONST.DEBUG.FORMS.TRANSACTION
            ? {
                  category: () => Object.keys(getPolicyCategories(policyID) ?? {}),
                  tag: () => getTagNamesFromTagsLists(getPolicyTags(policyID)),
              }
            : {};
    const names = ofWorkspace[fieldName]?.() ?? [];
    if (names.length > 0) {
        return Object.fromEntries(names.map((name) => [name, name]));
    }
    return isFormType(formType) ? RECORD_FIELDS[formType][fieldName]?.options : undefined;
}
