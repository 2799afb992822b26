import {INSPIRATION_ROOM_ID as INSPIRATION} from '../../server/demo/inspiration';
import {createID} from '../../server/records/builders';
import {TestClient} from '../../server/testing';
import {expect, test} from './app';

test('news in another chat come as a notification of the browser, which leads there', async ({app, server}) => {
    await app.page.addInitScript(`
        window.shown = [];
        window.Notification = class {
            static permission = 'granted';
            constructor(title, {body}) { window.shown.push(Object.assign(this, {title, body})); }
            close() {}
        };
    `);
    await app.signIn('maya@example.com', 'settings');
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    // Until the app listens, what is said comes with its data and is no news.
    await expect(async () => {
        // Each retry sends a comment with a fresh ID, so a later attempt counts as new.
        await tomas.send('AddComment', {reportID: INSPIRATION, reportActionID: createID(), reportComment: 'Look at <strong>this</strong>'});
        expect(await app.page.evaluate('window.shown[0] && [shown[0].title, shown[0].body]')).toEqual(['#inspiration', 'Tomas Okafor: Look at this']);
    }).toPass();
    await app.page.evaluate('shown[0].onclick()');
    await expect(app.page).toHaveURL(new RegExp(`/r/${INSPIRATION}`));
});
