/*
 * Checks which player a start reaches, when a start in the background lands, how muting remembers
 * a volume, and to which report a video belongs. Fake handles write down the requests they get,
 * and a hook rendered inside both providers gives the tests the context functions. A test hands a
 * batch of calls to the runner, waits, and then compares the record.
 */
import {act, renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import type {VideoHandle, VideoStatusRequest} from '@/platform/video/types';
import {Visibility} from '@/platform/visibility';
import {startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {PlaybackContextProvider, usePlaybackContext, useVolumeContext, VolumeContextProvider} from './contexts';
import {getCurrentRouteReportID, NO_REPORT_ID, NO_REPORT_ID_IN_PARAMS} from './videoRoutes';

/**
 * The status is fixed: a loaded, paused film of 9000 ms at the given position, whatever has been
 * asked of it. Requests are kept in order, with 'unload' as an entry of its own.
 */
function aPlayer(positionMillis = 0) {
    const told: Array<VideoStatusRequest | 'unload'> = [];
    const flags = {isPlaying: false, isBuffering: false, isLooping: false, isMuted: true, didJustFinish: false};
    const handle: VideoHandle = {
        getStatus: async () => ({isLoaded: true, ...flags, volume: 0, rate: 1, durationMillis: 9000, positionMillis}),
        setStatus: async (request) => void told.push(request),
        unload: async () => void told.push('unload'),
        enterFullScreen: async () => {},
    };
    return {handle, told};
}

function start() {
    const {result} = renderHook(() => ({...usePlaybackContext(), ...useVolumeContext()}), {
        wrapper: ({children}) => (
            <PlaybackContextProvider>
                <VolumeContextProvider>{children}</VolumeContextProvider>
            </PlaybackContextProvider>
        ),
    });
    // Each run reads result.current anew and so works with the functions of the latest render.
    return async (work: (app: typeof result.current) => void) => {
        act(() => work(result.current));
        await settle();
    };
}

beforeEach(startTestApp);
afterEach(() => jest.restoreAllMocks());

test('a start that is overtaken never lands, and a player that leaves does not take the next one along', async () => {
    // The third stands at 9000 of 9000 ms, its end, so its start is expected to carry position 0.
    const [first, second, third] = [aPlayer(), aPlayer(), aPlayer(9000)];
    // The calls are made in one go, so no awaited status can arrive between a start and the
    // takeover that follows it.
    await start()(({takeOver, release, playVideo}) => {
        takeOver(first.handle);
        playVideo();
        takeOver(second.handle);
        playVideo();
        release(second.handle);
        takeOver(third.handle);
        // The first is no longer current here, so its release must leave the third alone and send
        // the first nothing more.
        release(first.handle);
        playVideo();
    });
    expect(first.told).toEqual([{shouldPlay: false}]);
    expect(second.told).toEqual([{shouldPlay: false, positionMillis: 0}, 'unload']);
    expect(third.told).toEqual([{shouldPlay: true, positionMillis: 0}]);
});

test('a start in the background is made once, when the app is seen again', async () => {
    const isVisible = jest.spyOn(Visibility, 'isVisible').mockReturnValue(false);
    const listen = jest.spyOn(Visibility, 'onVisibilityChange');
    const [run, player] = [start(), aPlayer(4000)];
    const change = () => listen.mock.lastCall?.[0]();
    // This early change finds the app still hidden, so the record must stay empty.
    await run(({takeOver, playVideo}) => [takeOver(player.handle), playVideo(), change()]);
    expect(player.told).toEqual([]);

    isVisible.mockReturnValue(true);
    await run(change);
    // A second change must not start the video again. The start carries no position, since 4000 is
    // short of the end.
    await run(change);
    expect(player.told).toEqual([{shouldPlay: true}]);
});

test('unmuting goes to full volume at first, and afterwards back to where it was', async () => {
    const [run, player] = [start(), aPlayer()];
    await run(({toggleMute}) => toggleMute());
    await run(({takeOver, toggleMute, updateVolume}) => [takeOver(player.handle), toggleMute(), updateVolume(0.6), toggleMute(), toggleMute()]);
    // Unmuting gives 1, then 0.6 is set, muting gives 0 and unmuting returns to 0.6.
    expect(player.told).toEqual([1, 0.6, 0, 0.6].map((volume) => ({volume, isMuted: volume === 0})));
});

// Report 1 is no thread, so its ID comes back even for a video it does not have. From thread 2 the
// climb finds the film in 1. From 3 it goes to 4 and ends there, because 3 has been seen.
test.each([
    ['/r/1', 'other', '1'],
    ['/r/2', 'film', '1'],
    ['/attachment?source=x&reportID=2', 'film', '1'],
    ['/r/2', 'other', NO_REPORT_ID],
    ['/r/3', 'film', NO_REPORT_ID],
    ['/settings', 'film', NO_REPORT_ID_IN_PARAMS],
])('the report of a video on %s (%s)', async (route, name, expected) => {
    const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
    const thread = (reportID: string, parentReportID: string) =>
        Korund.set(memberKey(REPORT, reportID), {reportID, parentReportID, parentReportActionID: '9', type: CONST.REPORT.TYPE.CHAT});
    const html = `<video ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="https://example.com/film.mp4">film</video>`;
    await Promise.all([
        Korund.set(memberKey(REPORT, '1'), {reportID: '1', type: CONST.REPORT.TYPE.CHAT}),
        Korund.set(memberKey(REPORT_ACTIONS, '1'), {
            9: {reportActionID: '9', actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, created: '2026-01-01', message: [{type: 'COMMENT', html, text: ''}]},
        }),
        thread('2', '1'),
        // These two are each other's parent.
        thread('3', '4'),
        thread('4', '3'),
    ]);
    // Both are mocked because the screen is found from the path alone, while a reportID in the
    // query is read from the full route.
    jest.spyOn(Navigation, 'getActiveRoute').mockReturnValue(route);
    jest.spyOn(Navigation, 'getActiveRouteWithoutParams').mockReturnValue(route.split('?')[0] ?? '');
    expect(getCurrentRouteReportID(`https://example.com/${name}.mp4`)).toBe(expected);
});
