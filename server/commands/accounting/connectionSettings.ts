import {COMMON_CONST, CONST} from '@/CONST';
import type {MergeInput} from '@/korund/types';
import {hasIntegrationAutoSync} from '@/libs/model/PolicyUtils/facts/connections';
import type {Connections, NetSuiteConfig, NetSuiteConnection, Policy, QBDConfig, QBOConfig, SageIntacctConfig, XeroConfig} from '@/types';
import {endReconciliation} from '../../outside/accountingSystem';
import {refreshCoding} from '../../outside/accountingSystems';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import type {Call, Command, CommandName, KnownParameters} from '../command';
import {id, login, nullable, oneOf, type ParameterShape, type ParametersOf, pickParameters, record, text} from '../parameters';
import {Refusal} from '../Refusal';

// One setting of an accounting system is one line, by the helper of its system. What a line gives is a part of that system's own settings.

/** How one of the system's lists comes into the workspace. */
export const entityMap = oneOf(...Object.values(CONST.INTEGRATION_ENTITY_MAP_TYPES));

/** An account, vendor or item of the system's lists. What it lacks must not stay from the one that was chosen before. */
export const accountingEntry = record({
    id: text,
    name: text,
    currency: nullable(text),
    type: nullable(text),
    email: nullable(text),
    fullyQualifiedName: nullable(text),
    glCode: nullable(text),
});

/** In whose name reports are exported. */
export const exporter = nullable(login);

/** Whether expenses count when they are made or when they are paid. */
export const accountingMethod = oneOf(...Object.values(COMMON_CONST.INTEGRATIONS.ACCOUNTING_METHOD));

type Place<Config> = (config: MergeInput<Config>) => MergeInput<Connections>;
type FindExporter<Config> = (config: MergeInput<Config>) => string | null | undefined;

/** What is exported in somebody's name is theirs to answer for, and admins alone do that. */
function requireAdmin({accounts, store}: Call, policy: Policy, email: string): void {
    if (!store.listPolicyAdmins(policy.id).includes(accounts.findByLogin(email)?.accountID ?? 0)) {
        throw Refusal.notAllowed(`"${email}" is no admin of workspace "${policy.id}", so nothing can be exported in their name.`);
    }
}

/** The helper of one system: where in the connection its settings lie, and which of them names the one who exports. */
function settingsOf<Config>(system: keyof Connections, place: Place<Config>, findExporter: FindExporter<Config>) {
    return <Name extends CommandName, Shape extends ParameterShape>(
        name: Name,
        parameters: KnownParameters<Name, Shape>,
        getChange: (sent: ParametersOf<Shape>) => MergeInput<Config>,
    ): Command => ({
        name,
        isPublic: false,
        parameters: {policyID: id, ...parameters},
        run: (call: Call, sent: ParametersOf<Shape> & {policyID: string}) => {
            const policy = call.records.policyToManage(sent.policyID);
            if (!policy.connections?.[system]) {
                throw Refusal.notFound('connection', system);
            }
            const config = getChange(pickParameters(parameters, sent));
            const email = findExporter(config);
            if (email) {
                requireAdmin(call, policy, email);
            }
            // The workspace itself names the exporter too: they find there what waits to be exported.
            changeWorkspace(call.records, policy.id, {connections: place(config), ...(email !== undefined && {exporter: email})}, call.now);
            refreshCoding(call.records, policy.id, system, call.now, policy);
            if (hasIntegrationAutoSync(policy, system) && !hasIntegrationAutoSync(call.records.policy(policy.id), system)) {
                endReconciliation(call.records, policy.id);
            }
        },
    });
}

export const quickbooksOnlineSetting = settingsOf<QBOConfig>(
    'quickbooksOnline',
    (config) => ({quickbooksOnline: {config}}),
    (config) => config.export?.exporter,
);
export const quickbooksDesktopSetting = settingsOf<QBDConfig>(
    'quickbooksDesktop',
    (config) => ({quickbooksDesktop: {config}}),
    (config) => config.export?.exporter,
);
export const xeroSetting = settingsOf<XeroConfig>(
    'xero',
    (config) => ({xero: {config}}),
    (config) => config.export?.exporter,
);
export const netSuiteSetting = settingsOf<NetSuiteConfig>(
    'netsuite',
    (config) => ({netsuite: {options: {config}}}),
    (config) => config.exporter,
);
/** For what stands in the connection itself: the automatic sync. */
export const netSuiteConnectionSetting = settingsOf<NonNullable<NetSuiteConnection['config']>>(
    'netsuite',
    (config) => ({netsuite: {config}}),
    () => undefined,
);
export const sageIntacctSetting = settingsOf<SageIntacctConfig>(
    'intacct',
    (config) => ({intacct: {config}}),
    (config) => config.export?.exporter,
);
