import {useLocalize} from '@/hooks/look/useLocalize';
import {getCurrentConnectionName} from '@/libs/model/PolicyUtils';
import type {Policy} from '@/types';

/**
 * Tells what the accounting system has brought from the workspace's own. Where there is nothing else, a page says it once for all.
 *
 * @param isImported such as `isImportedEntry`
 */
export function useOrigin<Entry>(policy: Policy, entries: readonly Entry[], isImported: (policy: Policy, entry: Entry) => boolean) {
    const {translate} = useLocalize();
    const connectionName = getCurrentConnectionName(policy);
    const areAllImported = entries.length > 0 && entries.every((entry) => isImported(policy, entry));
    const nameOrigin = (entry: Entry): string | undefined =>
        connectionName && !areAllImported && isImported(policy, entry) ? translate('workspace.connection.importedFrom', {connectionName}) : undefined;
    return {areAllImported, nameOrigin};
}
