/*
 * Builds the items of a video's popover menu and remembers the chosen playback speed for all
 * players. A player has to put itself in the reference and pass its source before the menu is of
 * use: without a source the list is empty, and without a player a chosen speed is only remembered.
 * The items are made anew on each render, so the tick, the language and the network state in them
 * are current.
 */
import {createContext, type ReactNode, type RefObject, use, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {downloadAttachment} from '@/libs/actions/downloadAttachment';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import type {VideoHandle} from '@/platform/video/types';

type VideoSource = {url: string; fileName: string; isAuthTokenRequired: boolean};

type VideoPopoverMenuContextValue = {
    menuItems: PopoverMenuItem[];
    /** The player that has opened the menu. */
    videoPopoverMenuPlayerRef: RefObject<VideoHandle | null>;
    /** Each new player begins with it. */
    currentPlaybackSpeed: number;
    /** What the menu downloads. */
    setSource: (source: VideoSource) => void;
};

const VideoPopoverMenuContext = createContext<VideoPopoverMenuContextValue | undefined>(undefined);

export function VideoPopoverMenuContextProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const videoPopoverMenuPlayerRef = useRef<VideoHandle>(null);
    const [currentPlaybackSpeed, setCurrentPlaybackSpeed] = useState(1);
    const [source, setSource] = useState<VideoSource>();

    // A speed of 1 gets a translated word, others their number, so 1.5 reads "1.5×".
    const toSpeedItem = (speed: number): PopoverMenuItem => ({
        text: speed === 1 ? translate('videoPlayer.normal') : `${speed}×`,
        isSelected: speed === currentPlaybackSpeed,
        // The state serves the tick and players still to come; the one that is already open has to
        // be told directly. The reference is read on selection, so it may be filled after the
        // items were made.
        onSelected: () => {
            setCurrentPlaybackSpeed(speed);
            videoPopoverMenuPlayerRef.current?.setStatus({rate: speed});
        },
    });
    const toDownloadItem = ({url, fileName, isAuthTokenRequired}: VideoSource): PopoverMenuItem => ({
        icon: 'Download',
        text: translate('common.download'),
        disabled: isOffline,
        shouldCallAfterModalHide: true,
        onSelected: () => downloadAttachment(url, fileName, isAuthTokenRequired),
    });
    // A local file gets no download entry, as it is on the device already. Offline the entry of a
    // remote one stays in the list but is disabled.
    const menuItems: PopoverMenuItem[] = source
        ? [
              ...(isLocalFile(source.url) ? [] : [toDownloadItem(source)]),
              {icon: 'Stopwatch', text: translate('videoPlayer.playbackSpeed'), subMenuItems: CONST.VIDEO_PLAYER.PLAYBACK_SPEEDS.map(toSpeedItem)},
          ]
        : [];
    return <VideoPopoverMenuContext value={{menuItems, videoPopoverMenuPlayerRef, currentPlaybackSpeed, setSource}}>{children}</VideoPopoverMenuContext>;
}

export function useVideoPopoverMenuContext(): VideoPopoverMenuContextValue {
    const value = use(VideoPopoverMenuContext);
    if (!value) {
        throw new Error('useVideoPopoverMenuContext must be used within a VideoPopoverMenuContext');
    }
    return value;
}
