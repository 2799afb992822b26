/*
 * Takes a company's domain from being added to requiring SAML for everyone who signs in with it.
 * The owner works in the first browser, while the DNS record is published through the server's
 * control channel. At the end a colleague signs in from a second browser through the identity
 * provider. The order matters: the domain must be verified before SAML is set up, and SAML can't
 * be required without metadata.
 */
import {control, findValue, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const DOMAIN = 'tidewater.example';
const OWNER = 'ines@tidewater.example';
const COLLEAGUE = 'olu@tidewater.example';
const METADATA =
    '<EntityDescriptor entityID="https://id.tidewater.example"><IDPSSODescriptor><SingleSignOnService Location="https://id.tidewater.example/sso"/></IDPSSODescriptor></EntityDescriptor>';

/** Two people of a company. One of them runs a paid workspace. */
async function foundCompany(app: App): Promise<void> {
    // Each person signs up and is settled before the next. Only the owner goes on to create a
    // workspace, under a fixed ID that the upgrade then names.
    for (const login of [COLLEAGUE, OWNER]) {
        const client = new TestClient(app.server.url);
        await client.send('SignUpUser', {email: login});
        await app.settle(login);
        if (login === OWNER) {
            await client.signIn(login);
            await client.send('CreateWorkspace', {policyID: 'D0A1C2D4E5F60718', policyName: 'Tidewater', type: 'corporate'});
            await client.send('UpgradeToCorporate', {policyID: 'D0A1C2D4E5F60718'});
        }
    }
}

describeSizes('a domain', (size) => {
    test('is added, verified, and then required for signing in', async ({app, openAnotherBrowser}) => {
        const {page} = app;
        await foundCompany(app);
        await app.signIn(OWNER, 'workspaces');
        await page.getByRole('button', {name: 'Enable', exact: true}).click();
        await page.getByLabel('Domain name').fill(DOMAIN);
        await page.getByRole('button', {name: 'Continue'}).click();
        await expect(page.getByText('Domain added!')).toBeVisible();
        await expectAccessible(page);
        await page.getByRole('button', {name: 'Verify domain'}).click();

        // The code is taken from the page, since the published record must contain exactly this
        // value.
        const code = await page.getByText(/^ledgerra-domain-verification=/).innerText();
        await expectAccessible(page);
        // Nothing has been published yet, so the first try must fail and leave the domain open for
        // another.
        await page.getByRole('button', {name: 'Verify domain'}).click();
        await expect(page.getByText("We can't find the TXT record yet.")).toBeVisible();
        await control(app.server.url, {do: 'happenOutside', system: 'nameService', event: 'publish', sent: {domain: DOMAIN, value: code}});
        await page.getByRole('button', {name: 'Verify domain'}).click();
        await expect(page.getByText('Domain verified!')).toBeVisible();
        await page.getByRole('button', {name: 'Got it'}).click();

        await page.getByRole('button', {name: DOMAIN, exact: true}).click();
        // On a phone the sections are a list, and SAML has to be opened first.
        if (size === 'phone') {
            await page.getByText('SAML', {exact: true}).click();
        }
        await page.getByRole('switch', {name: 'Enable SAML login'}).click();
        // Without metadata the switch only brings up the request for it, which is why it is
        // pressed again after saving.
        await page.getByRole('switch', {name: 'Require SAML login'}).click();
        await expect(page.getByText('Please add the metadata of your identity provider')).toBeVisible();
        await page.getByLabel('Identity provider metadata').fill(METADATA);
        await page.getByRole('button', {name: 'Save'}).click();
        await page.getByRole('switch', {name: 'Require SAML login'}).click();
        await page.getByRole('button', {name: 'Reveal token'}).click();
        await expect(page.getByText(/^scim_/)).toBeVisible();
        await expectAccessible(page);
        // Asks as someone who isn't signed in, with a new client each time, until the server
        // reports the requirement for the colleague's address.
        const begin = async () => findValue(await new TestClient(app.server.url).send('BeginSignIn', {email: COLLEAGUE}), 'account').isSAMLRequired;
        await expect.poll(begin).toBe(true);

        const other = await openAnotherBrowser();
        await other.open();
        await other.page.getByLabel('Email or phone number').fill(COLLEAGUE);
        await other.page.keyboard.press('Enter');
        // The provider's page is shown inside a frame, so its contents must be reached through the
        // frame.
        const provider = other.page.frameLocator('iframe');
        await expect(provider.getByText('Sign in with https://id.tidewater.example').first()).toBeVisible();
        await provider.getByRole('button').first().click();
        await expect(other.page.getByTestId('NavigationTabBar')).toBeVisible();
    });
});
