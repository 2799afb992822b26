import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {CAPTAIN, DECKHAND, FERRIES_DOMAIN, FERRIES_ID, FERRIES_METADATA, PURSER, TOURS_DOMAIN} from '../../demo/areas/ferries';
import {listDomainAdmins} from '../../records/audiences/audience';
import {findPayer, findVerifiedDomain, listClaims} from '../../records/workspaces/domains';
import {control, findValue, type RunningServer, signInTo, startServer, TestClient} from '../../testing';

const {DOMAIN, SAML_METADATA, SHARED_NVP_PRIVATE_ADMIN_ACCESS, SHARED_NVP_PRIVATE_DOMAIN_MEMBER} = KORUNDKEYS.COLLECTION;
const NAME = 'tidewater.example';

let server: RunningServer;
beforeEach(async () => {
    server = await startServer({isDev: true});
});
afterEach(() => server.close());

const signIn = (login: string) => signInTo(server, login);

const findClaim = (client: TestClient, name = NAME) => listClaims(server.services.store, name).find((claim) => Object.values(claim).includes(client.accountID));

async function readCode(client: TestClient, domainName = NAME): Promise<string> {
    const {accountID} = findClaim(client, domainName) ?? {};
    return String(findValue(await client.send('GetDomainValidateCode', {domainName}), `domain_${accountID}`).validateCode);
}

const publish = (value: string, domain = NAME) => control(server.url, {do: 'happenOutside', system: 'nameService', event: 'publish', sent: {domain, value}});

test('a domain is verified by its record, and by nothing else', async () => {
    const [maya, leo] = [await signIn('maya@example.com'), await signIn('leo@example.com')];
    const validate = async (client: TestClient) => {
        const {jsonCode, reason} = await client.send('ValidateDomain', {domainName: NAME});
        return reason ?? jsonCode;
    };
    for (const client of [maya, maya, leo]) {
        expect(await client.send('CreateDomain', {domainName: NAME.toUpperCase()})).toMatchObject({jsonCode: 200});
    }
    // The second request of one person was the first one again.
    expect(listClaims(server.services.store, NAME)).toHaveLength(2);
    const code = await readCode(maya);
    expect(await readCode(maya)).toBe(code);

    expect(await validate(maya)).toBe('noDomainRecord');
    await publish(await readCode(leo));
    expect(await validate(maya)).toBe('wrongDomainRecord');
    await publish(code);
    await control(server.url, {do: 'happenOutside', system: 'nameService', event: 'withdraw', sent: {domain: NAME}});
    expect(await validate(maya)).toBe('noDomainRecord');
    await publish(code);
    await control(server.url, {do: 'troubleOutside', system: 'nameService', trouble: 'noAnswer', times: 1});
    expect(await validate(maya)).toBe(400);
    expect(await validate(maya)).toBe(200);

    // It stays verified without the record, and Leo's claim is gone.
    await control(server.url, {do: 'happenOutside', system: 'nameService', event: 'withdraw', sent: {domain: NAME}});
    expect(await validate(maya)).toBe(200);
    expect(listClaims(server.services.store, NAME)).toMatchObject([{accountID: findClaim(maya)?.accountID, validated: true}]);
    expect(await validate(leo)).toBe('gone');
});

/** Somebody claims the domain of the ferries, and publishes what they are told to. */
async function proveAgain(client: TestClient): Promise<void> {
    expect((await client.send('CreateDomain', {domainName: FERRIES_DOMAIN})).jsonCode).toBe(200);
    expect((await client.send('ValidateDomain', {domainName: FERRIES_DOMAIN})).reason).toMatch(/DomainRecord$/);
    await publish(await readCode(client, FERRIES_DOMAIN), FERRIES_DOMAIN);
    expect((await client.send('ValidateDomain', {domainName: FERRIES_DOMAIN})).jsonCode).toBe(200);
}

test('whoever publishes a record of their own looks after the domain as it stands, in place of those who have left', async () => {
    const [signe, jonas, wen, leo] = [await signIn(CAPTAIN), await signIn(PURSER), await signIn(DECKHAND), await signIn('leo@example.com')];
    const {store} = server.services;
    const {accountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    const readSettings = () => store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings;
    await signe.send('AddDomainAdmin', {domainName: FERRIES_DOMAIN, targetEmail: 'leo@example.com'});
    await signe.send('SetTechnicalContactEmail', {domainAccountID: accountID, technicalContactAccountID: leo.accountID});
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    // A claim that was never proved changes nothing, and ends with the next proof.
    const maya = await signIn('maya@example.com');
    await maya.send('CreateDomain', {domainName: FERRIES_DOMAIN});
    await proveAgain(wen);

    const [domain, ...others] = listClaims(store, FERRIES_DOMAIN);
    expect([domain, others]).toEqual([expect.objectContaining({accountID, validated: true}), []]);
    expect(listDomainAdmins(domain).sort()).toEqual([signe, jonas, wen].map((client) => client.accountID).sort());
    expect(readSettings()).toMatchObject({samlRequired: true, technicalContactEmail: DECKHAND});
    expect((await leo.send('UpdateSAMLEnabled', {domainName: FERRIES_DOMAIN, enabled: false})).reason).toBe('gone');
    // What Wen has published still stands there. It proves nobody else's claim.
    await leo.send('CreateDomain', {domainName: FERRIES_DOMAIN});
    expect((await leo.send('ValidateDomain', {domainName: FERRIES_DOMAIN})).reason).toBe('wrongDomainRecord');
});

test("when the company's page lets nobody in, its admins get a code where only the company's people read it", async () => {
    const signe = await signIn(CAPTAIN);
    const {accounts} = server.services;
    const home = 'signe@home.example';
    accounts.addOtherLogin(signe.accountID, home, true);
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    const isRequired = async (email: string) => findValue(await new TestClient(server.url).send('BeginSignIn', {email}), 'account').isSAMLRequired;
    expect([await isRequired(CAPTAIN), await isRequired(home), await isRequired(DECKHAND)]).toEqual([false, true, true]);
    expect((await (await signIn(CAPTAIN)).send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: false})).jsonCode).toBe(200);
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    // Whoever has left the company reads no mail there, also where their own address is the default.
    accounts.update(signe.accountID, {login: home});
    accounts.removeOtherLogin(home);
    accounts.addOtherLogin(signe.accountID, CAPTAIN, true);
    expect(await isRequired(home)).toBe(true);
    expect((await new TestClient(server.url).send('RequestNewValidateCode', {email: home})).jsonCode).toBe(403);
});

test.each(['gmail.com', 'yahoo.ne.jp', 'no domain', '__proto__', 'constructor'])('"%s" is no domain of a company', async (domainName) => {
    const maya = await signIn('maya@example.com');
    expect((await maya.send('CreateDomain', {domainName})).jsonCode).toBe(400);
});

test('what a company asks for holds for everybody who signs in with its addresses', async () => {
    const signe = await signIn(CAPTAIN);
    const begin = async (email: string) => findValue(await new TestClient(server.url).send('BeginSignIn', {email}), 'account');
    expect(await begin(DECKHAND)).toMatchObject({isSAMLEnabled: true, isSAMLRequired: false});
    const oldCode = await signe.readCode(DECKHAND);

    expect((await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true})).jsonCode).toBe(200);
    expect(await begin(DECKHAND)).toMatchObject({isSAMLRequired: true});
    expect((await new TestClient(server.url).send('SignInUser', {email: DECKHAND, validateCode: oldCode})).jsonCode).toBe(403);
    // Also for somebody who has never been here, and not for others
    expect(await begin('maya@example.com')).toMatchObject({isSAMLEnabled: false, isSAMLRequired: false});

    const page = await fetch(`${server.url}authentication/saml/login`, {method: 'POST', body: new URLSearchParams({email: DECKHAND})});
    const {url} = (await page.json()) as {url: string};
    expect(await (await fetch(url)).text()).toContain('https://id.saltmarsh.example');

    // Nobody is locked out by a slip
    const broken = {domainName: FERRIES_DOMAIN, metaIdentity: '<html>Not found</html>'};
    expect(await signe.send('SetSAMLIdentity', broken)).toMatchObject({reason: 'wrongSAMLMetadata'});
    expect(await signe.send('SetSAMLIdentity', {...broken, metaIdentity: ''})).toMatchObject({reason: 'wrongSAMLMetadata'});
    await signe.send('UpdateSAMLEnabled', {domainName: FERRIES_DOMAIN, enabled: false});
    expect(await begin(DECKHAND)).toMatchObject({isSAMLEnabled: false, isSAMLRequired: false});
    await signe.send('UpdateSAMLEnabled', {domainName: FERRIES_DOMAIN, enabled: true});
    expect(await begin(DECKHAND)).toMatchObject({isSAMLEnabled: true, isSAMLRequired: false});
});

test('an unverified claim decides nothing, and neither does anybody but an admin', async () => {
    const [signe, wen] = [await signIn(CAPTAIN), await signIn(DECKHAND)];
    const {accountID: domainAccountID = 0} = findVerifiedDomain(server.services.store, FERRIES_DOMAIN) ?? {};
    const orders = (domainName: string) =>
        [
            ['SetSAMLIdentity', {domainName, metaIdentity: FERRIES_METADATA}],
            ['UpdateSAMLEnabled', {domainName, enabled: true}],
            ['UpdateSAMLRequired', {domainName, enabled: true}],
            ['GetSCIMToken', {domain: domainName}],
            ['AddDomainAdmin', {domainName, targetEmail: DECKHAND}],
        ] as const;
    for (const [command, parameters] of orders(TOURS_DOMAIN)) {
        expect([command, (await signe.send(command, parameters)).reason]).toEqual([command, 'domainNotVerified']);
    }
    const more = [
        ['ValidateDomain', {domainName: FERRIES_DOMAIN}],
        ['GetDomainValidateCode', {domainName: FERRIES_DOMAIN}],
        ['GetSAMLSettings', {domainName: FERRIES_DOMAIN}],
        ['SetTechnicalContactEmail', {domainAccountID, technicalContactAccountID: wen.accountID}],
        ['ToggleConsolidatedDomainBilling', {domainAccountID, domainName: FERRIES_DOMAIN, enabled: true}],
    ] as const;
    for (const [command, parameters] of [...orders(FERRIES_DOMAIN), ...more]) {
        expect([command, (await wen.send(command, parameters)).reason]).toEqual([command, 'gone']);
    }
    // She can see that there is a domain, and nothing of its settings.
    const answer = await wen.send('OpenApp');
    expect(findValue(answer, memberKey(DOMAIN, domainAccountID))).toMatchObject({validated: true});
    expect(JSON.stringify(answer)).not.toMatch(new RegExp(`${SAML_METADATA}|${SHARED_NVP_PRIVATE_ADMIN_ACCESS}`));
});

test('a new admin gets the domain, and can become its contact', async () => {
    const [signe, leo] = [await signIn(CAPTAIN), await signIn('leo@example.com')];
    const {accountID: domainAccountID = 0} = findVerifiedDomain(server.services.store, FERRIES_DOMAIN) ?? {};
    const makeContact = () => signe.send('SetTechnicalContactEmail', {domainAccountID, technicalContactAccountID: leo.accountID});
    expect((await makeContact()).jsonCode).toBe(404);
    const added = await signe.send('AddDomainAdmin', {domainName: FERRIES_DOMAIN, targetEmail: 'leo@example.com'});
    // The app removes the entry that it has made itself once it has the answer.
    const entries = Object.entries(findValue(added, memberKey(DOMAIN, domainAccountID))).filter(([, value]) => value === leo.accountID);
    expect(entries.map(([field]) => field)).toEqual([expect.not.stringMatching(new RegExp(`_${leo.accountID}$`))]);
    expect((await makeContact()).jsonCode).toBe(200);
    const opened = await leo.send('OpenApp');
    expect(findValue(opened, memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID))).toMatchObject({
        settings: {technicalContactEmail: 'leo@example.com'},
    });
    expect(findValue(await leo.send('OpenDomainInitialPage', {domainName: FERRIES_DOMAIN}), 'personalDetailsList')).toHaveProperty(String(signe.accountID));
});

test('a private default address is no way around the sign-in of a company', async () => {
    const [signe, wen] = [await signIn(CAPTAIN), await signIn(DECKHAND)];
    const {accounts} = server.services;
    const [home, other] = ['wen@home.example', 'wen.li@home.example'];
    for (const login of [home, other]) {
        accounts.addOtherLogin(wen.accountID, login, true);
    }
    const makeDefault = async (partnerUserID: string) => (await wen.send('SetContactMethodAsDefault', {partnerUserID})).jsonCode;
    const isRequired = async () => findValue(await new TestClient(server.url).send('BeginSignIn', {email: home}), 'account').isSAMLRequired;
    expect(await makeDefault(home)).toBe(200);
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    expect(await isRequired()).toBe(true);
    expect([await makeDefault(other), await makeDefault(DECKHAND), await makeDefault(home)]).toEqual([200, 200, 403]);
    // Somebody who knows the company by a second address only can leave it.
    accounts.update(wen.accountID, {login: home});
    accounts.removeOtherLogin(home);
    expect(await isRequired()).toBe(false);
});

test('an account with a private default address stays open to whoever leaves the company, with its address still beside that one', async () => {
    const [signe, wen] = [await signIn(CAPTAIN), await signIn(DECKHAND)];
    const home = 'wen@home.example';
    server.services.accounts.addOtherLogin(wen.accountID, home, true);
    await wen.send('SetContactMethodAsDefault', {partnerUserID: home});
    await wen.send('CreateWorkspace', {policyID: 'A0A0A0A0A0A0A0A2', policyName: "Wen's boats"});
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    await expect(signIn(home)).rejects.toThrow();
    await signe.send('DeleteMembersFromWorkspace', {policyID: FERRIES_ID, emailList: home});
    await expect(signIn(home)).resolves.toBeDefined();
});

test("the contact of a domain pays for its people's workspaces, once that is switched on", async () => {
    const {clock, store} = server.services;
    const goToNextMonth = async (day = 1) => {
        const now = new Date(clock.now());
        const next = Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, day) + 1000;
        await control(server.url, {do: 'moveClock', milliseconds: next - clock.now()});
    };
    // From the middle of a month the time of trial always ends in the next one.
    await goToNextMonth(15);
    const [signe, jonas] = [await signIn(CAPTAIN), await signIn(PURSER)];
    const {accountID: domainAccountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    await signe.send('SetTechnicalContactEmail', {domainAccountID, technicalContactAccountID: jonas.accountID});
    await signe.send('CreateWorkspace', {policyID: 'A0A0A0A0A0A0A0A2', policyName: 'Winter ferries'});
    // Their cards have expired, so what each is charged is owed.
    const accountData = {cardMonth: 1, cardYear: 2020, additionalData: {isBillingCard: true}};
    for (const {accountID} of [signe, jonas]) {
        store.setOwn(accountID, KORUNDKEYS.FUND_LIST, {5001: {accountData}});
    }
    const listOwed = () => [signe, jonas].map(({accountID}) => store.getOwn(accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED) ?? 0);
    // The first whole month after the time of trial is the first to be paid.
    for (const _month of ['trial', 'rest of its month', 'paid']) {
        await goToNextMonth();
    }
    const [bill = 0] = listOwed();
    expect([bill > 0, listOwed()]).toEqual([true, [bill, 0]]);
    const again = await signIn(CAPTAIN);
    const order = {domainAccountID, domainName: FERRIES_DOMAIN, enabled: true};
    expect((await again.send('ToggleConsolidatedDomainBilling', {...order, domainAccountID: 1})).jsonCode).toBe(404);
    const isPaidByCompany = async () => findValue(await again.send('OpenSubscriptionPage'), KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION).isPaidByCompany;
    expect(await isPaidByCompany()).toBe(false);
    expect((await again.send('ToggleConsolidatedDomainBilling', order)).jsonCode).toBe(200);
    expect(await isPaidByCompany()).toBe(true);
    await goToNextMonth();
    expect(listOwed()).toEqual([bill, bill]);
});

/** Nobody else can run their workspaces, so these go first. */
async function closeAccount(client: TestClient): Promise<void> {
    const {store} = server.services;
    for (const policyID of store.listPoliciesOf(client.accountID).filter((id) => store.getPolicy(id)?.ownerAccountID === client.accountID)) {
        await client.send('DeleteWorkspace', {policyID});
    }
    expect((await client.send('CloseAccount')).jsonCode).toBe(200);
}

test('whoever takes a workspace over needs no card of their own where their company pays, unless there is a debt', async () => {
    const [signe, jonas, wen] = [await signIn(CAPTAIN), await signIn(PURSER), await signIn(DECKHAND)];
    const {store} = server.services;
    const {accountID: domainAccountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    const policyID = 'A0A0A0A0A0A0A0A3';
    await signe.send('SetTechnicalContactEmail', {domainAccountID, technicalContactAccountID: jonas.accountID});
    await signe.send('ToggleConsolidatedDomainBilling', {domainAccountID, domainName: FERRIES_DOMAIN, enabled: true});
    await signe.send('CreateWorkspace', {policyID, policyName: 'Winter ferries'});
    await signe.send('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: DECKHAND, role: 'admin'}]), welcomeNote: ''});
    const takeOver = async () => {
        await wen.send('RequestWorkspaceOwnerChange', {policyID, shouldTransferAmountOwed: true});
        return store.getPolicy(policyID)?.owner;
    };
    expect(await takeOver()).toBe(CAPTAIN);
    store.setOwn(jonas.accountID, KORUNDKEYS.FUND_LIST, {5001: {accountData: {fundID: 5001, additionalData: {isBillingCard: true}}}});
    store.setOwn(signe.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, 500);
    expect(await takeOver()).toBe(CAPTAIN);
    store.setOwn(signe.accountID, KORUNDKEYS.NVP_PRIVATE_AMOUNT_OWED, undefined);
    expect(await takeOver()).toBe(DECKHAND);
});

test('nobody is made to pay for a company that is not theirs', async () => {
    const [signe, jonas, maya] = [await signIn(CAPTAIN), await signIn(PURSER), await signIn('maya@example.com')];
    const {store} = server.services;
    const {accountID: domainAccountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    await signe.send('AddDomainAdmin', {domainName: FERRIES_DOMAIN, targetEmail: 'maya@example.com'});
    const name = async ({accountID}: TestClient) =>
        (await signe.send('SetTechnicalContactEmail', {domainAccountID, technicalContactAccountID: accountID})).jsonCode;
    const switchOn = async () => (await signe.send('ToggleConsolidatedDomainBilling', {domainAccountID, domainName: FERRIES_DOMAIN, enabled: true})).jsonCode;
    expect([await name(maya), await switchOn()]).toEqual([200, 403]);
    expect([await name(jonas), await switchOn(), await name(maya)]).toEqual([200, 200, 403]);
    // She is the only admin left, and its contact by that.
    await closeAccount(jonas);
    await closeAccount(signe);
    expect(store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, domainAccountID))?.settings?.technicalContactEmail).toBe('maya@example.com');
    const wen = await signIn(DECKHAND);
    expect(findPayer(store, wen.accountID)).toBe(wen.accountID);
});

test('an address that was never confirmed opens nothing of the company whose name it bears', async () => {
    const [signe, wen, mallory] = [await signIn(CAPTAIN), await signIn(DECKHAND), new TestClient(server.url)];
    const {store} = server.services;
    const email = 'mallory@saltmarsh.example';
    const policyID = 'A0A0A0A0A0A0A0A3';
    mallory.remember(await mallory.send('SignUpUser', {email}));
    await mallory.send('CreateWorkspace', {policyID, policyName: 'Staff perks', type: 'corporate'});
    const {accountID: domainAccountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    await signe.send('ToggleConsolidatedDomainBilling', {domainAccountID, domainName: FERRIES_DOMAIN, enabled: true});
    await signe.send('AddDomainAdmin', {domainName: FERRIES_DOMAIN, targetEmail: email});
    const tryAll = async () => [
        findPayer(store, mallory.accountID) !== mallory.accountID,
        (await mallory.send('AcceptSpotnanaTerms', {domain: FERRIES_DOMAIN, policyID})).jsonCode,
        (await mallory.send('UpdateSAMLEnabled', {domainName: FERRIES_DOMAIN, enabled: true})).jsonCode,
        // Her own colleagues are not led to her.
        (await wen.send('AskToJoinPolicy', {policyID})).jsonCode,
    ];
    expect(await tryAll()).toEqual([false, 403, 404, 404]);
    await mallory.signIn(email);
    expect(await tryAll()).toEqual([true, 200, 200, 200]);
});

test('the token of a domain is the same for each of its admins, and lies nowhere', async () => {
    const tokens = [];
    for (const login of [CAPTAIN, PURSER]) {
        const answer = await (await signIn(login)).send('GetSCIMToken', {domain: FERRIES_DOMAIN});
        expect(answer.korundData ?? []).toEqual([]);
        tokens.push(String((answer as {SCIMToken?: string}).SCIMToken));
    }
    expect(new Set(tokens).size).toBe(1);
    const {database} = server.services;
    for (const table of ['records', 'ownRecords']) {
        expect(database.get(`SELECT 1 FROM ${table} WHERE instr(value, ?)`, tokens[0] ?? '')).toBeUndefined();
    }
});

test('a domain never stays without an admin', async () => {
    const [signe, jonas] = [await signIn(CAPTAIN), await signIn(PURSER)];
    const {store} = server.services;
    await signe.send('UpdateSAMLRequired', {domainName: FERRIES_DOMAIN, enabled: true});
    await closeAccount(signe);
    const {accountID = 0} = findVerifiedDomain(store, FERRIES_DOMAIN) ?? {};
    expect(store.get(memberKey(SHARED_NVP_PRIVATE_DOMAIN_MEMBER, accountID))?.settings).toMatchObject({technicalContactEmail: PURSER, samlRequired: true});
    expect(Object.values(findVerifiedDomain(store, FERRIES_DOMAIN) ?? {})).not.toContain(signe.accountID);

    await closeAccount(jonas);
    expect(listClaims(store, FERRIES_DOMAIN)).toEqual([]);
    await expect(signIn(DECKHAND)).resolves.toBeDefined();
});
