import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {FullScreenContextProvider, PlaybackContextProvider, VideoPopoverMenuContextProvider, VolumeContextProvider} from '../video/contexts';
import {FeatureTrainingModal} from './FeatureTrainingModal';

const VIDEO_URL = 'https://example.com/tour.mp4';
const findVideo = () => screen.queryByTestId<HTMLVideoElement>(CONST.VIDEO_PLAYER_TEST_ID);

const open = () =>
    renderInApp(
        <FullScreenContextProvider>
            <PlaybackContextProvider>
                <VolumeContextProvider>
                    <VideoPopoverMenuContextProvider>
                        <FeatureTrainingModal confirmText="Got it" videoURL={VIDEO_URL} />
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
    await act(async () => fireEvent.loadedMetadata(video as HTMLVideoElement));
    expect(screen.queryByRole('button', {name: /play|pause/i})).toBeNull();
    await act(() => Korund.set(KORUNDKEYS.NETWORK, {isOffline: true}));
    expect(findVideo()).toBe(video);
});

test('offline, the animation stands in for it', async () => {
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    await open();
    await settle();
    expect(findVideo()).toBeNull();
});
