import {CONST} from '@/CONST';
import {enablePolicyReportFields} from '@/libs/actions/Policy/features';
import {deleteReportFields} from '@/libs/actions/Policy/rules';
import {isReportFieldOfTypeTitle} from '@/libs/model/ReportUtils';
import type {Policy} from '@/types';

/** Switches report fields off. Only the lists, which are work to fill in, are there again when somebody switches them on. */
export function disableReportFields(policy: Policy): void {
    const isStaying = ({type, fieldID}: {type: string; fieldID: string}) => type === CONST.REPORT_FIELD_TYPES.LIST || isReportFieldOfTypeTitle({fieldID});
    const going = Object.entries(policy.fieldList ?? {}).flatMap(([key, field]) => (isStaying(field) ? [] : [key]));
    if (going.length > 0) {
        deleteReportFields({policy, reportFieldsToUpdate: going});
    }
    enablePolicyReportFields(policy.id, false);
}
