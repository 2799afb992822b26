import {useEffect} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownCollection, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {type Ancestor, getAncestors, type StopAtAncestor} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

const neverStop: StopAtAncestor = () => false;

/** The chain of reports from which a thread hangs, the topmost first. Create `shouldStop` once. */
export function useAncestors(report: Report | undefined, shouldStop: StopAtAncestor = neverStop): Ancestor[] {
    const hash = useSnapshotHash();
    const ancestors = useComputed(
        () => getAncestors(report, getShownCollection(hash, REPORT), undefined, getShownCollection(hash, REPORT_ACTIONS), shouldStop),
        [report, hash, shouldStop],
    );

    // Whether the line for new messages stands at an ancestor depends on the comment before it, which a closed chat's outline may lack.
    const parentIDs = [report, ...ancestors.map((ancestor) => ancestor.report)].flatMap((child) => child?.parentReportID ?? []).join();
    useEffect(() => {
        const keys = parentIDs && hash === 0 ? parentIDs.split(',').map((reportID) => memberKey(REPORT_ACTIONS, reportID)) : [];
        const connections = keys.map((key) => Korund.connectWithoutView({key, callback: () => {}}));
        return () => connections.forEach(Korund.disconnect);
    }, [parentIDs, hash]);

    return ancestors;
}
