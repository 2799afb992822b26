/*
 * Plays films in a real browser and checks both what the page says and what the video elements
 * report, then does the same for share codes. One user posts files straight to the server, and the
 * browser then signs in as another user at the same chat, so the messages are there when it opens.
 * The films are set to loop by a script that runs as a page loads, which is why that call comes
 * before the sign-in. Expected positions follow from a film of 12 seconds: a click at 0.55 of the
 * bar means 6.6 s.
 */
import {readFileSync} from 'node:fs';
import type {Locator, Page} from '@playwright/test';
import {CONST} from '@/CONST';
import type {Report} from '@/types';
import {readDemoVideo} from '../../../server/demo/files';
import {measurePicture} from '../../../server/files/previews';
import {createID} from '../../../server/records/builders';
import {findValue, TestClient} from '../../../server/testing';
import {findViolations} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {say} from '../chatSteps';

const FILM = readDemoVideo();

/** Priya sends the files, and Maya opens the chat. */
async function receive(app: App, files: Record<string, Buffer> = {}) {
    const priya = new TestClient(app.server.url);
    await priya.signIn('priya@example.com');
    // The room is looked up by name in what OpenApp returns, so the data needs a report called
    // #design that Priya can see.
    const reports = Object.values(findValue(await priya.send('OpenApp'), 'report_')) as Report[];
    const reportID = reports.find(({reportName}) => reportName === '#design')?.reportID;
    // One upload is awaited before the next begins, so the messages stand in the order of the
    // keys. The viewer test relies on this when it turns back from the second film to the first.
    for (const [name, content] of Object.entries(files)) {
        // The type is video/mp4 whatever the content, so a damaged file is still announced as a
        // video.
        await priya.send('AddComment', {reportID, reportActionID: createID(), file: new File([Buffer.from(content)], name, {type: 'video/mp4'})});
    }
    await app.signIn('maya@example.com', `r/${reportID}`);
    return reportID;
}

async function download(page: Page, button: Locator) {
    // The wait for the download begins before the click, since the event could otherwise pass
    // unheard. `path()` then resolves once the file is complete.
    const [saved] = await Promise.all([page.waitForEvent('download'), button.click()]);
    return {name: saved.suggestedFilename(), content: readFileSync(await saved.path())};
}

/**
 * A film can stand in its message and in the viewer under the same label. Were both running, the
 * label would appear twice, so a list of one name also proves that nothing else plays.
 */
const listPlaying = (page: Page) =>
    page.locator('video').evaluateAll((videos: HTMLVideoElement[]) => videos.filter(({paused}) => !paused).map(({ariaLabel}) => ariaLabel));

const read = (video: Locator) => video.evaluate(({currentTime, muted, volume, playbackRate}: HTMLVideoElement) => ({currentTime, muted, volume, playbackRate}));

/** A video that has reached its end would count as paused, so none does by itself. */
const loopVideos = (page: Page) => page.addInitScript(() => addEventListener('play', ({target}) => Object.assign(target ?? {}, {loop: true}), true));

describeSizes('videos', () => {
    test('one plays at a time, in its message or in the viewer, and is sought and downloaded', async ({app, page}) => {
        await loopVideos(page);
        await receive(app, {'first.mp4': FILM, 'second.mp4': FILM});
        const viewer = page.getByTestId(/^attachment-modal-/);
        const video = viewer.getByLabel('second.mp4', {exact: true});
        const bar = page.getByRole('slider', {name: 'Position in the video'});
        // Exact names keep "Play" in the viewer apart from "Play: first.mp4, 0:12" in a message.
        const button = (name: string) => page.getByRole('button', {name, exact: true});
        const seekTo = async (share: number) => bar.click({position: {x: ((await bar.boundingBox())?.width ?? 0) * share, y: 12}});

        await button('Play: first.mp4, 0:12').click();
        await expect.poll(() => listPlaying(page)).toEqual(['first.mp4']);
        await button('Play: second.mp4, 0:12').click();
        await expect.poll(() => listPlaying(page)).toEqual(['second.mp4']);
        await expect(button('Play: first.mp4, 0:12')).toBeVisible();
        await button('Pause').click();
        // 0.55 of 12 s is 6.6 s, shown as 0:06. The film was paused first, so the position stands
        // still while it is compared.
        await seekTo(0.55);
        await expect(bar).toHaveAttribute('aria-valuetext', '0:06 of 0:12');
        expect(await listPlaying(page)).toEqual([]);

        // The viewer goes on where the message was.
        await button('View attachment: second.mp4').click();
        await expect.poll(() => listPlaying(page)).toEqual(['second.mp4']);
        // `start(0)` throws while `played` has no range, so the first range is awaited.
        await expect.poll(() => video.evaluate(({played}: HTMLVideoElement) => played.length)).toBeGreaterThan(0);
        // The first range begins where the viewer started to play. With 0 digits the check allows
        // less than 0.5 s of difference, so a start from the beginning would fail.
        expect(await video.evaluate(({played}: HTMLVideoElement) => played.start(0))).toBeCloseTo(6.6, 0);
        await seekTo(0.1);
        await expect.poll(() => listPlaying(page)).toEqual(['second.mp4']);
        await button('Pause').click();

        // Neither a drag on the bar nor its arrow keys turn the page.
        const {x = 0, y = 0, width = 0} = (await bar.boundingBox()) ?? {};
        await page.mouse.move(x + width * 0.05, y + 12);
        await page.mouse.down();
        // The drag ends at 0.8 of 12 s, which is 9.6 s and reads 0:09. Eight steps send moves
        // along the way, as a swipe would.
        await page.mouse.move(x + width * 0.8, y + 12, {steps: 8});
        await page.mouse.up();
        await expect(bar).toHaveAttribute('aria-valuetext', '0:09 of 0:12');
        await bar.press('ArrowLeft');
        // One press goes back 3 s, from 9.6 to 6.6.
        await expect.poll(async () => (await read(video)).currentTime).toBeCloseTo(6.6, 0);

        expect(await read(video)).toMatchObject({muted: true});
        await button('Unmute').click();
        await page.getByRole('slider', {name: 'Volume'}).press('ArrowDown');
        await button('More').click();
        await page.getByRole('menuitem', {name: 'Playback speed'}).click();
        await page.getByText('1.5×').click();
        await expect.poll(() => read(video)).toMatchObject({muted: false, volume: 0.9, playbackRate: 1.5});
        // The menu has to be gone before the scan, which would otherwise take in a menu that is
        // just closing.
        await expect(page.getByRole('menu')).toBeHidden();
        expect(await findViolations(page)).toEqual([]);

        await button('More').click();
        // The content is compared byte for byte with the film that was uploaded.
        expect(await download(page, page.getByRole('menuitem', {name: 'Download'}))).toEqual({name: 'second.mp4', content: FILM});

        // Volume and speed are those of all videos.
        await button('Play').click();
        // The focus is now on the play button instead of the position bar, so the same key that
        // sought before turns to the previous film.
        await page.keyboard.press('ArrowLeft');
        await expect.poll(() => listPlaying(page)).toEqual(['first.mp4']);
        expect(await read(viewer.getByLabel('first.mp4', {exact: true}))).toMatchObject({muted: false, volume: 0.9, playbackRate: 1.5});
        await page.keyboard.press('Escape');
        await expect(viewer).toBeHidden();
        // The count covers the whole page, so closing the viewer must not leave a player in a
        // message either.
        await expect(page.getByTestId(CONST.VIDEO_PLAYER_TEST_ID)).toHaveCount(0);
    });
});

test('a damaged video says so, and one that was asked for offline plays when the connection is back', async ({app, page}) => {
    await loopVideos(page);
    // 900 equal bytes are no film, so the upload succeeds and the failure comes on playing.
    await receive(app, {'damaged.mp4': Buffer.alloc(900, 7), 'film.mp4': FILM});
    await page.getByRole('button', {name: 'Play: damaged.mp4'}).click();
    await expect(page.getByRole('alert', {name: 'An error occurred while trying to play this video.'})).toBeVisible();

    await app.goOffline();
    // The app must have noticed the lost connection before the film is asked for.
    await expect(page.getByText('You appear to be offline.').first()).toBeVisible();
    await page.getByRole('button', {name: 'Play: film.mp4'}).click();
    await expect(page.getByRole('button', {name: 'Play: damaged.mp4'})).toBeVisible();
    await expect(page.getByRole('alert', {name: 'You appear to be offline.'})).toBeVisible();
    await app.goOnline();
    // Nothing is clicked after the connection returns: the earlier press has to be remembered.
    await expect.poll(() => listPlaying(page)).toEqual(['film.mp4']);
});

test('the share code of a chat and of oneself is shown, copied and downloaded', async ({app, page, context, openAnotherBrowser}) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    const reportID = await receive(app);
    // Returns path and query without the origin, so that the result doesn't depend on the server's
    // address. "Copied!" is awaited because the clipboard may hold something older until then.
    const copy = async () => {
        await page.getByRole('menuitem', {name: 'Copy link'}).click();
        await expect(page.getByText('Copied!')).toBeVisible();
        const {pathname, search} = new URL(await page.evaluate(() => navigator.clipboard.readText()));
        return `${pathname}${search}`;
    };

    await app.open(`r/${reportID}/details`);
    await page.getByRole('button', {name: 'Share', exact: true}).click();
    await expect(page.getByRole('img', {name: 'QR code of #design'})).toBeVisible();
    expect(await copy()).toBe(`/r/${reportID}`);
    expect(await findViolations(page)).toEqual([]);
    const {name, content} = await download(page, page.getByRole('menuitem', {name: 'Download'}));
    // A PNG file starts with a byte that is no letter, followed by "PNG", so bytes 1 to 3 are
    // read.
    expect([name, content.toString('latin1', 1, 4)]).toEqual(['#design-ShareCode.png', 'PNG']);
    expect(measurePicture(content)?.width).toBeGreaterThan(900);

    await app.open('settings');
    await page.getByTestId('InitialSettingsPage').getByRole('button', {name: 'Share code'}).click();
    // The leading slash is dropped, because `open` and `signIn` are given paths without one.
    const link = (await copy()).slice(1);
    await app.open(link);
    await expect(page.getByTestId('ProfilePage')).toContainText('maya@example.com');

    // Whoever scans it may know nobody here.
    const other = await openAnotherBrowser();
    await new TestClient(app.server.url).send('SignUpUser', {email: 'nadia@other.example'});
    await other.settle('nadia@other.example');
    await other.signIn('nadia@other.example', link);
    await other.page.getByTestId('ProfilePage').getByRole('button', {name: 'Message'}).click();
    await expect(other.page.getByTestId('HeaderView').last()).toContainText('maya', {ignoreCase: true});
    await say(other.page, 'We met at the fair');
    await app.open();
    await expect(page.getByTestId('BaseSidebarScreen').getByText('We met at the fair')).toBeVisible();
});
