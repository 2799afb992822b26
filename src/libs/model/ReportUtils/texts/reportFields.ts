import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, PolicyReportField} from '@/types';
import type {getFieldViolation} from '../facts/reportFields';

/** What stands under a report field. Empty when nothing is wrong with it. */
export function getFieldViolationTranslation(field: Maybe<PolicyReportField>, violation: ReturnType<typeof getFieldViolation>): string {
    return field && violation ? translateLocal('common.error.fieldRequired') : '';
}
