/*
 * Checks what the training modal shows in place of or around its video, and what its button
 * reports and stores. Each test starts from `startTestApp`, and `open` mounts the modal inside the
 * four video contexts. Network state is set through the store, before opening or while the modal
 * is up, since the two cases have different results.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {FullScreenContextProvider, PlaybackContextProvider, VideoPopoverMenuContextProvider, VolumeContextProvider} from '../video/contexts';
import {FeatureTrainingModal, type FeatureTrainingModalProps} from './FeatureTrainingModal';

const VIDEO_URL = 'https://example.com/tour.mp4';
/**
 * A query and not a get, because several tests expect `null` here.
 */
const findVideo = () => screen.queryByTestId<HTMLVideoElement>(CONST.VIDEO_PLAYER_TEST_ID);

const open = (props?: Partial<FeatureTrainingModalProps>) =>
    renderInApp(
        <FullScreenContextProvider>
            <PlaybackContextProvider>
                <VolumeContextProvider>
                    <VideoPopoverMenuContextProvider>
                        <FeatureTrainingModal confirmText="Got it" videoURL={VIDEO_URL} {...props} />
                    </VideoPopoverMenuContextProvider>
                </VolumeContextProvider>
            </PlaybackContextProvider>
        </FullScreenContextProvider>,
    );

beforeEach(startTestApp);

test('a video plays over and over without buttons, and keeps its place when the connection goes', async () => {
    await open();
    await settle();
    const video = findVideo();
    expect(video).toMatchObject({src: VIDEO_URL, loop: true});
    // Fired by hand, so that the test does not depend on a real file being loaded.
    await act(async () => fireEvent.loadedMetadata(video as HTMLVideoElement));
    expect(screen.queryByRole('button', {name: /play|pause/i})).toBeNull();
    await act(() => Korund.set(KORUNDKEYS.NETWORK, {isOffline: true}));
    // `toBe` compares the element itself. A video that was mounted anew would have the same
    // address but would start from the beginning.
    expect(findVideo()).toBe(video);
});

test('offline, the animation stands in for it', async () => {
    // Set before opening, so no video is ever mounted; in the test above the connection goes only
    // after the video has its metadata.
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    await open();
    await settle();
    expect(findVideo()).toBeNull();
});

test('the animation also stands in for a video that fails', async () => {
    await open();
    await settle();
    await act(async () => fireEvent.error(findVideo() as HTMLVideoElement));
    expect(findVideo()).toBeNull();
});

// `calls` is the full list in order, so the first case also proves that `onConfirm` comes before
// `onClose`, and the second that `onClose` was not called by then.
test.each([
    {title: 'closes, and is not shown again to those who say so', shouldCloseOnConfirm: true, calls: ['confirm false', 'close'], isSeen: true},
    {title: 'stays until its owner closes it', shouldCloseOnConfirm: false, calls: ['confirm false'], isSeen: undefined},
])('its button: $title', async ({shouldCloseOnConfirm, calls, isSeen}) => {
    const heard: string[] = [];
    await open({
        videoURL: undefined,
        shouldGoBack: false,
        shouldShowDismissModalOption: true,
        shouldCloseOnConfirm,
        onConfirm: (willShowAgain) => heard.push(`confirm ${willShowAgain}`),
        onClose: () => heard.push('close'),
    });
    // The ticked box is what turns `willShowAgain` into `false`, hence `confirm false` in both
    // cases.
    fireEvent.click(screen.getByRole('checkbox'));
    fireEvent.click(screen.getByRole('button', {name: 'Got it'}));
    await waitFor(() => expect(heard).toEqual(calls));
    // The box is ticked in both cases, yet the key is set only where the modal closes itself. With
    // `shouldCloseOnConfirm` false it stays undefined.
    expect(Korund.get(KORUNDKEYS.NVP_HAS_SEEN_TRACK_TRAINING)).toBe(isSeen);
});
