import {KORUNDKEYS} from '@/KORUNDKEYS';
import {control, startServer} from '../testing';
import {getCallingCode, getLocalCurrency, guessCountry} from './country';

test.each([
    ['de-DE,de;q=0.9,en;q=0.8', 'DE', 'EUR', 49],
    ['es', 'ES', 'EUR', 34],
    ['en-GB,en;q=0.9', 'GB', 'GBP', 44],
    ['*', 'US', 'USD', 1],
    [undefined, 'US', 'USD', 1],
])('a browser that asks for %j', (languages, country, currency, callingCode) => {
    expect(guessCountry(languages)).toBe(country);
    expect([getLocalCurrency(country), getCallingCode(country)]).toEqual([currency, callingCode]);
});

test('somebody new in Berlin counts in euros and is greeted in German', async () => {
    const server = await startServer({isDev: true});
    await control(server.url, {do: 'reset'});
    const form = new FormData();
    form.append('email', 'jana@example.org');
    form.append('preferredLocale', 'de');
    await fetch(`${server.url}api/SignUpUser`, {method: 'POST', body: form, headers: {'accept-language': 'de-DE'}});
    const {accounts, store} = server.services;
    const accountID = accounts.findByLogin('jana@example.org')?.accountID ?? 0;
    expect(store.getDetails(accountID).localCurrencyCode).toBe('EUR');
    const {actions} = store.actions.readPage(store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 2);
    expect(JSON.stringify(actions)).toContain('deine Assistentin');
    await server.close();
});
