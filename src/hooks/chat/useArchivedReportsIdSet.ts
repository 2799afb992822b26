import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {archivedReportsIdSetSelector} from '@/libs/model/selectors';

/** The keys of all archived reports' name-value pairs: the same set until its content changes. For one report there is `useReportIsArchived`. */
export function useArchivedReportsIdSet(): ReadonlySet<string> {
    return useComputed(() => archivedReportsIdSetSelector(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS)), []);
}
