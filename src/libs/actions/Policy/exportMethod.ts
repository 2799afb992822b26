import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Remembers on this device how the reports of a workspace get into its books. */
export function savePreferredExportMethod(policyID: string, exportMethod: string): void {
    Korund.merge(KORUNDKEYS.LAST_EXPORT_METHOD, {[policyID]: exportMethod});
}
