import {useMemo} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Ancestor, getAncestors, type StopAtAncestor} from '@/libs/ReportUtils';
import type {Report} from '@/types';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

const MAY_BE_MISSING = {canBeMissing: true};
const NEVER_MISSING = {canBeMissing: false};

const neverStop: StopAtAncestor = () => false;

/** The chain of reports from which a thread hangs, the topmost first. Create `shouldStop` once. */
export function useAncestors(report: Report | undefined, shouldStop: StopAtAncestor = neverStop): Ancestor[] {
    const [reports] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.REPORT, NEVER_MISSING);
    const [reportDrafts] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.REPORT_DRAFT, MAY_BE_MISSING);
    const [reportActions] = useKorundWithSnapshot(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, NEVER_MISSING);
    return useMemo(() => getAncestors(report, reports, reportDrafts, reportActions, shouldStop), [report, reports, reportDrafts, reportActions, shouldStop]);
}
