/*
 * Checks which step somebody gets who wants to book travel, as a table of cases run against one
 * shared input. Each case names the fields that differ from that input and the step expected from
 * them. Several cases set two conditions at once, because the order in which the rules are asked
 * matters as much as the rules themselves.
 */
import {CONST} from '@/CONST';
import {aWorkspace} from '../../../tests/builders';
import {type BookTravelInput, getBookTravelStep} from './bookTravelRules';

const {ADMIN} = CONST.POLICY.ROLE;
const ID = 'W1';
const HERE = 'search';

/**
 * Builds a paid team workspace on top of the common builder. `fields` is spread last and replaces
 * whole properties, so `{address: {}}` removes the address entirely and does not merge with it.
 * The emails after it become the employee list, each with the admin role; the owner is not in that
 * list unless named there.
 */
const workspace = (fields: object = {}, ...admins: string[]) => ({
    ...aWorkspace(),
    id: ID,
    type: CONST.POLICY.TYPE.TEAM,
    owner: 'ada@mill.example',
    employeeList: Object.fromEntries(admins.map((email) => [email, {email, role: ADMIN}])),
    address: {addressStreet: '1 Mill Lane\n', city: 'Bath', country: 'GB', state: '', zipCode: 'BA1'},
    travelSettings: undefined,
    ...fields,
});

/**
 * The starting point passes the early rules: a private address, a paid workspace, a confirmed
 * account. Unchanged, it leads to the terms of mill.example, as the case 'one domain' shows.
 */
const input: BookTravelInput = {
    policy: workspace(),
    hasPaidWorkspace: true,
    travelSettings: undefined,
    login: 'ada@mill.example',
    isValidated: true,
    isBlocked: false,
    isTravelVerified: true,
    currentRoute: HERE,
};
const PUBLIC = workspace({owner: 'ada@gmail.com'});
const ACCEPTED = workspace({travelSettings: {hasAcceptedTerms: true}});
/**
 * A company ID is enough for the company to count as known. The domain in the route is then the
 * general one, `domain`, and not mill.example.
 */
const KNOWN = {spotnanaCompanyID: 'c'};
const back = `backTo=${HERE}`;

// A step written as a string is short for going to that route. Where two rules could apply, the
// earlier one must win: a blocked person stays blocked although the workspace has accepted the
// terms, and a public domain is reported before the missing paid workspace.
test.each<[name: string, changed: Partial<BookTravelInput>, step: object | string]>([
    ['closed, also for who has accepted', {isBlocked: true, policy: ACCEPTED}, {kind: 'blocked'}],
    ['a phone number', {login: `+15005550006${CONST.SMS.DOMAIN}`, policy: ACCEPTED}, {kind: 'addEmail'}],
    ['no login', {login: ''}, {kind: 'addEmail'}],
    ['admins with private addresses, before anything is asked of the plan', {policy: PUBLIC, hasPaidWorkspace: false}, `travel/public-domain-error?${back}`],
    ['nobody paid yet', {hasPaidWorkspace: false}, `travel/upgrade?${back}`],
    ['no workspace at all', {policy: undefined, hasPaidWorkspace: false}, `travel/upgrade?${back}`],
    ['no workspace and a private address', {policy: undefined, hasPaidWorkspace: false, login: 'ada@gmail.com'}, `travel/public-domain-error?${back}`],
    ['another workspace is paid for', {policy: workspace({type: CONST.POLICY.TYPE.PERSONAL})}, {kind: 'needsPaidWorkspace'}],
    ['accepted', {policy: ACCEPTED}, {kind: 'openSite'}],
    ['accepted by the person alone', {policy: workspace({travelSettings: KNOWN}), travelSettings: {hasAcceptedTerms: true}}, {kind: 'openSite'}],
    [
        'not accepted by the workspace, whatever the person says',
        {policy: workspace({travelSettings: {...KNOWN, hasAcceptedTerms: false}}), travelSettings: {hasAcceptedTerms: true}},
        `travel/terms/domain/accept?policyID=${ID}&${back}`,
    ],
    [
        'a known company, unconfirmed account',
        {policy: workspace({travelSettings: KNOWN}), isValidated: false},
        `travel/verify-account?domain=domain&policyID=${ID}&${back}`,
    ],
    ['one domain', {}, `travel/terms/mill.example/accept?policyID=${ID}&${back}`],
    ['one domain without an address', {policy: workspace({address: {}})}, `travel/mill.example/workspace-address?policyID=${ID}&${back}`],
    [
        'one domain, unconfirmed account',
        {isValidated: false},
        {kind: 'go', route: `travel/verify-account?domain=mill.example&policyID=${ID}&${back}`, next: `travel/terms/mill.example/accept?policyID=${ID}`},
    ],
    ['two domains', {policy: workspace({}, 'ben@weir.example')}, `travel/domain-selector?policyID=${ID}&${back}`],
    ['our people set it up', {isTravelVerified: false}, {kind: 'requestAccess'}],
    ['our people set it up, unconfirmed account', {isTravelVerified: false, isValidated: false}, `travel/verify-account?policyID=${ID}&${back}`],
])('%s', (_name, changed, step) => {
    // Keys in `changed` win even when their value is undefined, which is how `policy: undefined`
    // takes the workspace away.
    const found = getBookTravelStep({...input, ...changed});
    // `toMatchObject` compares just the fields that are listed, so `isNewAttempt` or `next` may be
    // present in the step without being named in the case.
    expect(found).toMatchObject(typeof step === 'string' ? {kind: 'go', route: step} : step);
});
