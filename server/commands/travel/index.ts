import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {getAdminsPrivateEmailDomains} from '@/libs/model/PolicyUtils/facts/domains';
import {isUserPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import type {Policy} from '@/types';
import {meets} from '../../outside/system';
import {createTravelToken, travelSite} from '../../outside/travelSite';
import {getDomain} from '../../records/people/colleagues';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {type Call, type Command, command} from '../command';
import {id, optional, text} from '../parameters';
import {REFUSAL_CODE, Refusal} from '../Refusal';

const {NVP_TRAVEL_SETTINGS, TRAVEL_PROVISIONING} = KORUNDKEYS;
const {DEFAULT_DOMAIN, PROVISIONING} = CONST.TRAVEL;

const refuseSetUp = (message: string, error: string) =>
    new Refusal(message, {jsonCode: REFUSAL_CODE.NOT_ALLOWED, korundData: [mergeUpdate(TRAVEL_PROVISIONING, {error})]});

/** Whether an admin who has confirmed their address works there. */
const isDomainOfAdmins = ({accounts}: Call, policy: Policy, domain: string) =>
    getAdminsPrivateEmailDomains(policy).includes(domain) &&
    Object.keys(policy.employeeList ?? {}).some(
        (login) => isUserPolicyAdmin(policy, login) && getDomain(login) === domain && !!accounts.findByLogin(login)?.isValidated,
    );

export const TRAVEL_COMMANDS: readonly Command[] = [
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN,
        parameters: {policyID: id},
        run: (call, {policyID}) => {
            call.records.policy(policyID);
            return {spotnanaToken: createTravelToken(call, policyID, call.accountID), isTestAccount: true};
        },
    }),

    /** Sets a company up on the travel site. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS,
        parameters: {domain: optional(text), policyID: id},
        run: (call, {domain = DEFAULT_DOMAIN, policyID}) => {
            const {accountID, now, records} = call;
            const policy = records.policy(policyID);
            if (!records.isAdminOf(policyID) || (domain !== DEFAULT_DOMAIN && !isDomainOfAdmins(call, policy, domain))) {
                throw refuseSetUp('Only an admin sets up travel, and for a domain of the admins.', PROVISIONING.ERROR_PERMISSION_DENIED);
            }
            if (meets(call, travelSite, 'needsVerification')) {
                throw refuseSetUp('This company has to be verified first.', PROVISIONING.ERROR_ADDITIONAL_VERIFICATION_REQUIRED);
            }
            const spotnanaCompanyID = policy.travelSettings?.spotnanaCompanyID ?? `company-${policyID}`;
            changeWorkspace(records, policyID, {travelSettings: {hasAcceptedTerms: true, spotnanaCompanyID}}, now);
            records.mergeOwn(NVP_TRAVEL_SETTINGS, {hasAcceptedTerms: true});
            const spotnanaToken = createTravelToken(call, policyID, accountID);
            return {spotnanaToken, isTestAccount: true, korundData: [mergeUpdate(TRAVEL_PROVISIONING, {spotnanaToken})]};
        },
    }),

    command({
        name: WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST,
        parameters: {},
        run: ({clock, records}) => records.mergeOwn(NVP_TRAVEL_SETTINGS, {lastTravelSignupRequestTime: clock.now()}),
    }),
];
