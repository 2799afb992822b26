import {useMemo} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Ancestor, getAncestors, type StopAtAncestor} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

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
