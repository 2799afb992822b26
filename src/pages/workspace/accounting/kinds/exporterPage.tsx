/*
 * Makes the page on which an admin is picked as exporter, for whichever system calls it. The
 * caller's describe function supplies the current exporter, the settings concerned, the way back
 * and the writer; the list of people comes from the policy's admins. The login is the value that
 * is chosen, while names and formatted numbers are only for display.
 */
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getAdminEmployees} from '@/libs/model/PolicyUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import type {ConnectionName, Policy} from '@/types';
import {type ConnectionPage, connectionPage} from './connectionPage';

/** The workspace's admins by name, the one who asks first. */
function useExporters(policy: Policy) {
    const {localeCompare, formatPhoneNumber} = useLocalize();
    const {login} = useCurrentUserPersonalDetails();
    // An admin without a display name, or with an empty one, is labelled by login, which the last
    // step below recognizes by label === value.
    const admins = useComputed(
        () => getAdminEmployees(policy).map(({email}) => ({value: email, label: getPersonalDetailByLogin(email)?.displayName || email})),
        [policy],
    );
    // Sorts a copy, since sort works in place and would reorder the computed list. If one is the
    // current user, the difference is 0 - 1 = -1 and they come first; if neither is, it is 0 and
    // the names decide. Formatting comes last and leaves value as the raw login.
    return [...admins]
        .sort((one, other) => Number(other.value === login) - Number(one.value === login) || localeCompare(one.label, other.label))
        .map(({value, label}) => ({value, label: label === value ? formatPhoneNumber(label) : label, description: formatPhoneNumber(value)}));
}

/**
 * What a system has to supply. An undefined or empty exporter counts as no choice: the owner is
 * then shown as selected and marked as the default.
 */
type Exporter = {
    exporter: string | undefined;
    settings: readonly string[];
    backTo: string;
    onChoose: (login: string) => void;
};

/** Chooses the admin in whose name reports are exported. Without a choice it is the workspace's owner. */
export function exporterPage<Name extends ConnectionName>(connectionName: Name, testID: string, describe: (page: ConnectionPage<Name>) => Exporter) {
    return connectionPage<Name>(connectionName, ({page}) => {
        const {policy, translate, marks} = page;
        // Runs on each render, so it should stay cheap and change nothing; writing belongs in
        // onChoose.
        const {exporter, settings, backTo, onChoose} = describe(page);
        return (
            <SelectionScreen
                {...marks(...settings)}
                testID={testID}
                title={translate('workspace.connection.preferredExporter')}
                text={`${translate('workspace.connection.preferredExporterNote')}\n\n${translate('workspace.connection.preferredExporterSubNote')}`}
                choices={useExporters(policy)}
                arePeople
                value={exporter || policy.owner}
                isDefault={!exporter}
                backTo={backTo}
                onChoose={onChoose}
            />
        );
    });
}
