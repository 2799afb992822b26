/*
 * Makes the icon records for people, workspaces and receivers of invoices, and finds the icon
 * names of accounting integrations. Icons of people are built by buildPersonIcon, and its callers
 * differ in how they choose the name. getWorkspaceIcon is the one function that keeps state: it
 * stores its records in a map for as long as the module lives.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {DEFAULT_WORKSPACE_AVATAR_URL, FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {getPolicy} from '@/libs/records/policies';
import type {Icon, Maybe, PersonalDetails, PersonalDetailsList, Policy, Report} from '@/types';
import {findPerson} from '../relations/participants';
import {getPolicyName} from './policyName';

type People = Maybe<PersonalDetailsList>;

/** A person's picture under the given name. */
export function buildPersonIcon(accountID: Maybe<number>, personalDetails: People, getName = (person?: PersonalDetails) => person?.displayName ?? ''): Icon {
    const person = findPerson(accountID, personalDetails);
    return {
        id: accountID ?? undefined,
        source: person?.avatar || FALLBACK_AVATAR_URL,
        type: CONST.ICON_TYPE_AVATAR,
        name: getName(person),
        fallbackIcon: person?.fallbackIcon,
    };
}

export function getIconsForParticipants(accountIDs: Maybe<readonly number[]>, personalDetails?: People): Icon[] {
    return (accountIDs ?? []).map((accountID) => {
        // The operator || also passes over an empty display name, so the login steps in for it.
        const icon = buildPersonIcon(accountID, personalDetails, (person) => person?.displayName || person?.login || '');
        return {...icon, fallbackIcon: icon.fallbackIcon ?? ''};
    });
}

export function getParticipantIcon(accountID: Maybe<number>, personalDetails?: People, shouldFallbackToHidden = false): Icon {
    // Zero counts as no account, like null. The name stays empty here, whatever
    // shouldFallbackToHidden says.
    if (!accountID) {
        return {id: CONST.DEFAULT_NUMBER_ID, source: FALLBACK_AVATAR_URL, type: CONST.ICON_TYPE_AVATAR, name: ''};
    }
    return buildPersonIcon(accountID, personalDetails, (person) => getDisplayNameOrDefault(person, '', shouldFallbackToHidden));
}

/** One record for each workspace, so that rows can tell by identity that their picture is the same. */
const workspaceIcons = new Map<string, Icon>();

export function getWorkspaceIcon(report: Maybe<Report>, policy?: Maybe<Policy>): Icon {
    const name = getPolicyName({report, policy});
    const workspace = policy ?? getPolicy(report?.policyID);
    // Once the workspace is known, its own picture alone counts. If that is empty the default is
    // used, even when the report still carries a policyAvatar.
    const source = (workspace ? workspace.avatarURL : report?.policyAvatar) || DEFAULT_WORKSPACE_AVATAR_URL;

    const key = report?.policyID ?? name;
    const known = workspaceIcons.get(key);
    // A report that says nothing of the picture takes the one that is known. A workspace without a picture has none.
    const isPictureUnknown = !workspace && !report?.policyAvatar;
    // Say 'Acme' is known with a.png. A report that has neither the workspace nor a picture works
    // out the default as its source, yet gets the a.png record back. If the workspace itself is
    // there without a picture, the sources differ and a new record replaces the old. Callers share
    // these objects and must not change them.
    if (known?.name === name && (known.source === source || isPictureUnknown)) {
        return known;
    }
    const icon: Icon = {source, type: CONST.ICON_TYPE_WORKSPACE, name, id: report?.policyID};
    workspaceIcons.set(key, icon);
    return icon;
}

/** Empty when the invoices go to a workspace of which not even the name is known. */
export function getInvoiceReceiverIcons(room: Maybe<Report>, personalDetails?: People, receiverPolicy?: Maybe<Policy>): Icon[] {
    const receiver = room?.invoiceReceiver;
    if (receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL) {
        return getIconsForParticipants([receiver.accountID], personalDetails);
    }
    const workspace = receiverPolicy ?? getPolicy(receiver?.policyID);
    // While the workspace isn't loaded, the name and picture that the room's receiver carries
    // stand in for it.
    const name = isEmptyObject(workspace) ? receiver?.policyName : workspace?.name;
    if (!name) {
        return [];
    }
    return [
        {
            source: (isEmptyObject(workspace) ? receiver?.policyAvatar : workspace?.avatarURL) || DEFAULT_WORKSPACE_AVATAR_URL,
            type: CONST.ICON_TYPE_WORKSPACE,
            name,
            id: receiver?.policyID,
        },
    ];
}

const {NAME} = CONST.POLICY.CONNECTIONS;

/**
 * QBD has a logo of its own but shares its export icon with QBO. The first match wins, so a
 * connection should be listed once.
 */
const INTEGRATION_ICONS = [
    {connection: NAME.XERO, logo: 'XeroSquare', exportIcon: 'XeroExport'},
    {connection: NAME.QBO, logo: 'QBOSquare', exportIcon: 'QBOExport'},
    {connection: NAME.QBD, logo: 'QBDSquare', exportIcon: 'QBOExport'},
    {connection: NAME.NETSUITE, logo: 'NetSuiteSquare', exportIcon: 'NetSuiteExport'},
    {connection: NAME.SAGE_INTACCT, logo: 'IntacctSquare', exportIcon: 'SageIntacctExport'},
] as const;

type IntegrationIcons = (typeof INTEGRATION_ICONS)[number];

const findIntegration = (connectionName: Maybe<string>) => INTEGRATION_ICONS.find(({connection}) => connection === connectionName);

/** The name of the icon: these are loaded when they are needed. */
export function getIntegrationExportIcon(connectionName: Maybe<string>): IntegrationIcons['exportIcon'] | undefined {
    return findIntegration(connectionName)?.exportIcon;
}

export function getIntegrationIcon<Asset>(
    connectionName: Maybe<string>,
    icons: Partial<Record<IntegrationIcons['logo'], Asset>> | undefined,
): Asset | undefined {
    const integration = findIntegration(connectionName);
    // Undefined for an unknown connection, and also while icons or the logo in it isn't loaded.
    return integration && icons?.[integration.logo];
}
