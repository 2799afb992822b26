import {type ComponentProps, useMemo, useState} from 'react';
import {useNetwork} from '@/hooks/store/useNetwork';
import {syncConnection} from '@/libs/actions/connections/connection';
import {Navigation} from '@/libs/Navigation';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';
import type {ConnectionName} from '@/types';
import {type ConnectionPage, connectionPage} from './connectionPage';

type Marks = 'errors' | 'onCloseError' | 'pendingAction';

export type Selection = Omit<ComponentProps<typeof SelectionScreen<string>>, Marks | 'onChoose' | 'testID'> & {
    /** The settings that the choice changes, the chosen one first. */
    settings: readonly string[];
    /** Gives a text when the choice can't be had: the page stays open and says so. */
    onChoose: (value: string) => unknown;
};

/**
 * A page that chooses one value of a list:
 *
 *     export const ExportDatePage = selectionPage(QBO, 'ExportDatePage', (page) => ({
 *         ...chooseExportDate(page, DATES, page.config.exportDate),
 *         settings: ['exportDate'],
 *         backTo: ROUTES.EXPORT.getRoute(page.policyID, page.backTo),
 *         onChoose: (date) => updateExportDate(page.policyID, date),
 *     }));
 *
 * @param describe runs when the workspace has changed, and reads nothing but what it is given
 */
export function selectionPage<Name extends ConnectionName, Params = unknown>(
    connectionName: Name,
    testID: string,
    describe: (page: ConnectionPage<Name, Params>) => Selection,
) {
    return connectionPage<Name, Params>(connectionName, ({page}) => {
        const {policy, route, translate, marks} = page;
        const [refusal, setRefusal] = useState<string>();
        // A list of 20,000 vendors is made once, and stays the same while nothing of the workspace changes.
        // biome-ignore lint/correctness/useExhaustiveDependencies: the rest of the page is made of these
        const {settings, onChoose, empty, ...selection} = useMemo(() => describe(page), [policy, route, translate]);
        const {errors, onCloseError, pendingAction} = marks(...settings);
        const {isOffline} = useNetwork();
        const syncNow = () => {
            syncConnection(policy, connectionName);
            Navigation.goBack(ROUTES.POLICY_ACCOUNTING.getRoute(policy.id));
        };
        const close = () => {
            setRefusal(undefined);
            onCloseError?.();
        };
        return (
            <SelectionScreen
                {...selection}
                testID={testID}
                empty={empty && {button: {text: translate('workspace.accounting.syncNow'), isDisabled: isOffline, onPress: syncNow}, ...empty}}
                pendingAction={pendingAction}
                errors={refusal ? {[settings[0] ?? '']: refusal} : errors}
                onCloseError={close}
                onChoose={(value) => {
                    const answer = onChoose(value);
                    if (typeof answer !== 'string') {
                        return answer;
                    }
                    setRefusal(answer);
                    return false;
                }}
            />
        );
    });
}
