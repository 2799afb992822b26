import {getTwoFactorCode} from '../../accounts/twoFactor';
import {control, findValue, type RunningServer, startServer, TestClient} from '../../testing';

const MAYA = 'maya@example.com';

let server: RunningServer;
let client: TestClient;

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    await control(server.url, {do: 'reset'});
    client = new TestClient(server.url);
});

describe('magic codes', () => {
    test('a right code signs in, once', async () => {
        const answer = await client.signIn(MAYA);
        expect(answer.jsonCode).toBe(200);
        expect(findValue(answer, 'session')).toMatchObject({
            email: MAYA,
            accountID: 101,
            authToken: expect.any(String),
            encryptedAuthToken: expect.any(String),
        });
        expect(answer).not.toHaveProperty('previousUpdateID');

        const again = await client.send('SignInUser', {email: MAYA, validateCode: await client.readCode(MAYA)});
        expect(again.jsonCode).toBe(401);
    });

    test('a wrong or expired code does not, and five wrong ones use it up', async () => {
        await client.send('BeginSignIn', {email: MAYA});
        const code = await client.readCode(MAYA);
        const wrong = code === '111111' ? '222222' : '111111';
        const refused = await client.send('SignInUser', {email: MAYA, validateCode: wrong});
        expect(refused.jsonCode).toBe(401);
        expect(Object.values(findValue(refused, 'account').errors ?? {})).toEqual([expect.stringContaining('incorrectMagicCode')]);
        for (let tries = 0; tries < 4; tries += 1) {
            await client.send('SignInUser', {email: MAYA, validateCode: wrong});
        }
        expect(await client.send('SignInUser', {email: MAYA, validateCode: code})).toMatchObject({jsonCode: 401, message: expect.stringContaining('Too many')});

        await client.send('RequestNewValidateCode', {email: MAYA});
        await control(server.url, {do: 'moveClock', milliseconds: 11 * 60 * 1000});
        expect(await client.send('SignInUser', {email: MAYA, validateCode: await client.readCode(MAYA)})).toMatchObject({
            jsonCode: 401,
            message: expect.stringContaining('expired'),
        });
    });

    test('the link of a mail signs in', async () => {
        await client.send('BeginSignIn', {email: MAYA});
        const [mail] = await client.readInbox(MAYA);
        const [, , accountID, validateCode] = (mail?.link ?? '').split('/');
        expect(findValue(await client.send('SignInUserWithLink', {accountID, validateCode}), 'session')).toMatchObject({email: MAYA});
    });
});

test('a sign-in whose answer was lost can be sent again', async () => {
    await client.send('BeginSignIn', {email: MAYA});
    const parameters = {email: MAYA, validateCode: await client.readCode(MAYA), writeID: '99'};
    const first = await client.send('SignInUser', parameters);
    expect(first.jsonCode).toBe(200);
    expect(await client.send('SignInUser', parameters)).toEqual(first);
});

test('who joined before people had a workspace of their own gets it with the next sign-in, and only one', async () => {
    const OWN = "FROM ownRecords WHERE accountID = 101 AND json_extract(value, '$.type') = 'personal'";
    server.services.database.run(`DELETE ${OWN}`);
    await client.signIn(MAYA);
    await new TestClient(server.url).signIn(MAYA);
    expect(server.services.database.all(`SELECT key ${OWN}`)).toHaveLength(1);
});

test('a new login signs up, a known one cannot', async () => {
    expect(findValue(await client.send('BeginSignIn', {email: 'new@example.com'}), 'account')).toMatchObject({accountExists: false});
    client.remember(await client.send('SignUpUser', {email: 'new@example.com', preferredLocale: 'de'}));
    const opened = await client.send('OpenApp');
    expect(opened.korundData).toContainEqual(expect.objectContaining({key: 'nvp_preferredLocale', value: 'de'}));
    expect((await client.send('SignUpUser', {email: MAYA})).jsonCode).toBe(400);
});

test('two-factor authentication asks for a second code, and takes a recovery code once', async () => {
    await client.signIn(MAYA);
    const account = findValue(await client.send('EnableTwoFactorAuth'), 'account');
    const createCode = () => getTwoFactorCode(String(account.twoFactorAuthSecretKey), server.services.clock.now());
    expect((await client.send('TwoFactorAuth_Validate', {twoFactorAuthCode: createCode()})).authToken).toEqual(expect.any(String));

    const device = new TestClient(server.url);
    await device.send('BeginSignIn', {email: MAYA});
    const validateCode = await device.readCode(MAYA);
    const firstStep = await device.send('SignInUser', {email: MAYA, validateCode});
    expect(firstStep.jsonCode).toBe(200);
    expect(findValue(firstStep, 'account')).toMatchObject({requiresTwoFactorAuth: true});
    expect(findValue(firstStep, 'session')).toEqual({});

    // The code of this half minute was used to switch it on.
    expect((await device.send('SignInUser', {email: MAYA, validateCode, twoFactorAuthCode: createCode()})).jsonCode).toBe(401);
    const [recoveryCode = ''] = String(account.recoveryCodes).split(', ');
    expect(findValue(await device.send('SignInUser', {email: MAYA, validateCode, twoFactorAuthCode: recoveryCode}), 'session')).toMatchObject({email: MAYA});
    expect((await client.send('DisableTwoFactorAuth', {twoFactorAuthCode: recoveryCode})).jsonCode).toBe(401);
});

test('a set-up of two factors ends on the device that has begun it last, and the other one is told', async () => {
    const phone = new TestClient(server.url);
    await phone.signIn(MAYA);
    await client.signIn(MAYA);
    const enable = async (device: TestClient) => String(findValue(await device.send('EnableTwoFactorAuth'), 'account').twoFactorAuthSecretKey);
    const validate = (device: TestClient, secret: string) =>
        device.send('TwoFactorAuth_Validate', {twoFactorAuthCode: getTwoFactorCode(secret, server.services.clock.now())});
    const [older, newer] = [await enable(phone), await enable(client)];
    const told = findValue(await validate(phone, older), 'account');
    expect([told.recoveryCodes, Object.values(told.errors ?? {})]).toEqual([null, ['accessErrors.setUpElsewhere']]);
    expect((await validate(client, newer)).jsonCode).toBe(200);
});

test('a magic code that has expired before the second factor takes the person back to the form that sends another', async () => {
    await client.signIn(MAYA);
    const {twoFactorAuthSecretKey} = findValue(await client.send('EnableTwoFactorAuth'), 'account');
    const createCode = () => getTwoFactorCode(String(twoFactorAuthSecretKey), server.services.clock.now());
    await client.send('TwoFactorAuth_Validate', {twoFactorAuthCode: createCode()});
    const device = new TestClient(server.url);
    await device.send('BeginSignIn', {email: MAYA});
    const validateCode = await device.readCode(MAYA);
    await device.send('SignInUser', {email: MAYA, validateCode});
    await control(server.url, {do: 'moveClock', milliseconds: 24 * 60 * 60 * 1000});
    const refusal = await device.send('SignInUser', {email: MAYA, validateCode, twoFactorAuthCode: createCode()});
    expect(findValue(refusal, 'credentials')).toEqual({validateCode: null});
});

test('codes of authenticator apps and recovery codes cannot be tried out', async () => {
    await client.signIn(MAYA);
    const account = findValue(await client.send('EnableTwoFactorAuth'), 'account');
    const readCode = () => getTwoFactorCode(String(account.twoFactorAuthSecretKey), server.services.clock.now());
    await client.send('TwoFactorAuth_Validate', {twoFactorAuthCode: readCode()});
    for (let tries = 0; tries < 10; tries += 1) {
        expect((await client.send('DisableTwoFactorAuth', {twoFactorAuthCode: `wrong${tries}`})).message).toContain('Incorrect');
    }
    const [recoveryCode] = String(account.recoveryCodes).split(', ');
    expect(await client.send('DisableTwoFactorAuth', {twoFactorAuthCode: recoveryCode})).toMatchObject({
        jsonCode: 401,
        message: expect.stringContaining('Too many'),
    });
    await control(server.url, {do: 'moveClock', milliseconds: 61 * 60 * 1000});
    expect((await client.send('DisableTwoFactorAuth', {twoFactorAuthCode: readCode()})).jsonCode).toBe(200);
});

test('whoever signs in again and again is not locked out', async () => {
    for (let times = 0; times < 12; times += 1) {
        expect((await client.signIn(MAYA)).jsonCode).toBe(200);
    }
});

test('who closes an account leaves the workspace, and another admin looks after it', async () => {
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    await client.signIn(MAYA);
    expect((await client.send('CloseAccount')).jsonCode).toBe(200);
    const policy = findValue(await tomas.send('OpenWorkspace', {policyID: 'A1B2C3D4E5F60718'}), 'policy_A1B2C3D4E5F60718');
    expect(policy).toMatchObject({owner: 'tomas@example.com', role: 'admin'});
    expect(Object.keys(policy.employeeList ?? {}).toSorted()).toEqual(['priya@example.com', 'tomas@example.com']);
    // The address is free again, and opens nothing that was theirs.
    expect(findValue(await client.send('BeginSignIn', {email: MAYA}), 'account')).toMatchObject({accountExists: false});
});

test('a device renews its expired token by itself, until it is signed out', async () => {
    await client.signIn(MAYA);
    await control(server.url, {do: 'expireTokens'});
    expect((await client.send('OpenApp')).jsonCode).toBe(407);

    const renew = () =>
        client.send('Authenticate', {
            partnerName: 'ledgerra.app',
            partnerPassword: '',
            partnerUserID: client.credentials?.autoGeneratedLogin,
            partnerUserSecret: client.credentials?.autoGeneratedPassword,
        });
    client.authToken = String((await renew()).authToken);
    expect((await client.send('OpenApp')).jsonCode).toBe(200);

    await client.send('LogOut', {partnerUserID: client.credentials?.autoGeneratedLogin});
    expect((await renew()).jsonCode).toBe(404);
});

test('a delegate sees the data of the owner, and gives no rights away', async () => {
    await client.signIn(MAYA);
    await client.send('UpdateTheme', {value: 'dark'});
    await client.send('ResendValidateCode');
    expect((await client.send('AddDelegate', {delegateEmail: 'tomas@example.com', role: 'all', validateCode: await client.readCode(MAYA)})).jsonCode).toBe(200);

    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    expect((await tomas.send('ConnectAsDelegate', {to: 'priya@example.com'})).jsonCode).toBe(403);
    const {restrictedToken} = await tomas.send('ConnectAsDelegate', {to: MAYA});
    tomas.authToken = String(restrictedToken);
    const opened = await tomas.send('OpenApp');
    expect(findValue(opened, 'session')).toMatchObject({email: MAYA});
    expect(findValue(opened, 'account')).toMatchObject({delegatedAccess: {delegate: 'tomas@example.com'}});
    expect((await tomas.send('CloseAccount')).jsonCode).toBe(403);
    const reportID = Object.keys(findValue(opened, 'report_'))[0]?.split('_')[1];
    const written = await tomas.send('AddComment', {reportID, reportActionID: '4711', reportComment: 'In her name'});
    expect(findValue(written, `reportActions_${reportID}`)).toMatchObject({4711: {actorAccountID: 101, delegateAccountID: 102}});
    const own = await tomas.send('DisconnectAsDelegate');
    expect(own).toMatchObject({requesterEmail: 'tomas@example.com', authToken: expect.any(String)});
    tomas.authToken = String(own.authToken);
    // The device keeps the look that it has, until it hears of another.
    const themesOf = ({korundData = []}: Awaited<ReturnType<typeof tomas.send>>) =>
        korundData.flatMap(({key, value}) => (key === 'preferredTheme' ? [value] : []));
    expect([themesOf(opened).at(-1), themesOf(await tomas.send('OpenApp')).at(-1)]).toEqual(['dark', 'system']);
});

test.each([
    ['all', ['bankAccountList']],
    ['submitter', []],
])('a copilot with the role "%s" sees of private details and accounts: %j', async (role, seen) => {
    await client.signIn(MAYA);
    await client.send('ResendValidateCode');
    await client.send('AddDelegate', {delegateEmail: 'tomas@example.com', role, validateCode: await client.readCode(MAYA)});
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    tomas.authToken = String((await tomas.send('ConnectAsDelegate', {to: MAYA})).restrictedToken);
    const answers = [await tomas.send('OpenApp'), await tomas.send('OpenPersonalDetailsPage'), await tomas.send('GetMissingKorundMessages', {updateIDFrom: 0})];
    const keys = new Set(answers.flatMap(({korundData = []}) => korundData.flatMap(({key, value}) => (value === null ? [] : key))));
    expect(['privatePersonalDetails', 'reimbursementAccount', 'bankAccountList'].filter((key) => keys.has(key))).toEqual(seen);
    expect((await tomas.send('UpdateDateOfBirth', {dob: '1990-01-01'})).jsonCode).toBe(403);
    expect(findValue(await client.send('OpenApp'), 'privatePersonalDetails')).toMatchObject({dob: expect.not.stringMatching('1990-01-01')});
});

test('merging takes the chats and the login of the other account along', async () => {
    await client.signIn(MAYA);
    await client.send('GetValidateCodeForAccountMerge', {email: 'leo@example.com'});
    const merged = await client.send('MergeWithValidateCode', {email: 'leo@example.com', validateCode: await client.readCode('leo@example.com')});
    expect(merged.jsonCode).toBe(200);
    await new TestClient(server.url).signIn(MAYA);
    expect(findValue(await client.send('BeginSignIn', {email: 'leo@example.com'}), 'account')).toMatchObject({primaryLogin: MAYA, validated: true});
    expect(await client.send('GetValidateCodeForAccountMerge', {email: MAYA})).toMatchObject({message: '400 Cannot merge account into itself'});
});

test('two accounts that become one owe each other nothing, and all expenses stay within reach', async () => {
    const leo = new TestClient(server.url);
    await leo.signIn('leo@example.com');
    await client.signIn(MAYA);
    const [debt, lunch] = ['701', '702'].map((transactionID) => ({
        transactionID,
        reportActionID: `${transactionID}1`,
        transactionThreadReportID: `${transactionID}2`,
        createdReportActionIDForThread: `${transactionID}3`,
        amount: 3000,
        currency: 'USD',
        created: '2026-12-01',
        merchant: 'Kiosk',
    }));
    await client.send('RequestMoney', {...debt, chatReportID: '7001', iouReportID: '7002', debtorEmail: 'leo@example.com'});
    await leo.send('TrackExpense', lunch);

    await client.send('GetValidateCodeForAccountMerge', {email: 'leo@example.com'});
    await client.send('MergeWithValidateCode', {email: 'leo@example.com', validateCode: await client.readCode('leo@example.com')});
    const {store} = server.services;
    expect(store.getReport('7002')).toBeUndefined();
    expect(store.getTransaction('701')).toMatchObject({reportID: '0', amount: -3000});
    expect(store.listReportsFor(client.accountID).filter(({chatType}) => chatType === 'selfDM')).toHaveLength(1);
    for (const transactionID of ['701', '702']) {
        expect(store.findActionOfExpense(transactionID)).toMatchObject({action: {originalMessage: {type: 'track'}}});
        expect((await client.send('DeleteMoneyRequest', {transactionID})).jsonCode).toBe(200);
    }
});

test('a closed account leaves no copilot and no login behind', async () => {
    await client.signIn(MAYA);
    await client.send('GetValidateCodeForAccountMerge', {email: 'leo@example.com'});
    await client.send('MergeWithValidateCode', {email: 'leo@example.com', validateCode: await client.readCode('leo@example.com')});
    await client.send('ResendValidateCode');
    await client.send('AddDelegate', {delegateEmail: 'tomas@example.com', role: 'all', validateCode: await client.readCode(MAYA)});
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const {lastUpdateID} = await tomas.send('OpenApp');
    await client.send('CloseAccount');
    const news = await tomas.send('GetMissingKorundMessages', {updateIDFrom: Number(lastUpdateID)});
    expect(news.korundData).toContainEqual(expect.objectContaining({key: 'account', value: {delegatedAccess: {delegates: [], delegators: []}}}));
    expect((await client.send('SignUpUser', {email: 'leo@example.com'})).jsonCode).toBe(200);
});

test('who goes on in the account of their work address can renew their token there', async () => {
    client.remember(await client.send('SignUpUser', {email: 'new@example.com'}));
    await client.send('AddWorkEmail', {workEmail: MAYA});
    const merged = await client.send('MergeIntoAccountAndLogIn', {workEmail: MAYA, validateCode: await client.readCode(MAYA)});
    expect(merged.korundData?.filter(({key}) => key.startsWith('policy_'))).toMatchObject([{korundMethod: 'set', value: null}]);
    const {autoGeneratedLogin, autoGeneratedPassword} = findValue(merged, 'credentials');
    expect(server.services.sessions.findDeviceOwner(String(autoGeneratedLogin), String(autoGeneratedPassword))).toBe(101);
    // Nobody has shown that the first address is theirs.
    expect(server.services.accounts.findByLogin('new@example.com')).toBeUndefined();
});

test('a number that is tried again after text messages failed gets its code', async () => {
    await client.send('SignUpUser', {email: '+12025550143'});
    const login = server.services.accounts.findByLogin('+12025550143')?.login ?? '';
    await control(server.url, {do: 'person', login, hasDeliveryFailure: true});
    await client.send('BeginSignIn', {email: login});
    await client.send('ResetSMSDeliveryFailureStatus', {login});
    expect(await client.readInbox(login)).toHaveLength(1);
});
