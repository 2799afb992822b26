/*
 * Turns a report's pair of state and status numbers into a translated label or a badge colour.
 * Both lookups go through one table, so a label and its colour can't drift apart.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import type {Maybe} from '@/types';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/**
 * The state APPROVED stands in three rows, so the status decides among them: with CLOSED it gives
 * 'common.done', with REIMBURSED 'iou.settledLedgerra'. The literal types kept by `as const` are
 * what `Badge` is built from.
 */
const STATUSES = [
    {states: [STATE_NUM.OPEN], status: STATUS_NUM.OPEN, textKey: 'common.draft', badge: 'draft'},
    {states: [STATE_NUM.SUBMITTED], status: STATUS_NUM.SUBMITTED, textKey: 'common.outstanding', badge: 'outstanding'},
    {states: [STATE_NUM.APPROVED], status: STATUS_NUM.CLOSED, textKey: 'common.done', badge: 'closed'},
    {states: [STATE_NUM.APPROVED], status: STATUS_NUM.APPROVED, textKey: 'iou.approved', badge: 'approved'},
    {states: [STATE_NUM.APPROVED, STATE_NUM.BILLING, STATE_NUM.AUTOREIMBURSED], status: STATUS_NUM.REIMBURSED, textKey: 'iou.settledLedgerra', badge: 'paid'},
] as const;

type Badge = (typeof STATUSES)[number]['badge'];

const findStatus = (stateNum: Maybe<number>, statusNum: Maybe<number>) =>
    STATUSES.find(({states, status}) => status === statusNum && states.some((state) => state === stateNum));

/** Empty for a state and a status that don't go together. */
export function getReportStatusTranslation({
    stateNum,
    statusNum,
    translate,
}: {
    stateNum?: number;
    statusNum?: number;
    translate: (key: PlainTranslationKey) => string;
}): string {
    const status = findStatus(stateNum, statusNum);
    return status ? translate(status.textKey) : '';
}

/**
 * Undefined for a pair that no row holds. The theme must have an entry for each badge, so a new
 * badge in the table asks for one there too.
 */
export function getReportStatusColorStyle<Colors>(
    theme: {reportStatusBadge: Record<Badge, Colors>},
    stateNum?: number,
    statusNum?: number,
): Colors | undefined {
    const status = findStatus(stateNum, statusNum);
    return status && theme.reportStatusBadge[status.badge];
}
