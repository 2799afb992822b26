import {use} from 'react';
import {AttachmentPagerContext} from '@/hooks/attachments/AttachmentPagerContext';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {VideoPlayer} from '../video/VideoPlayer';

type AttachmentViewVideoProps = {source: string; name: string; isAuthTokenRequired?: boolean; isFocused: boolean};

/** Plays while its page is the one in front. The arrows come and go with its controls. */
export function AttachmentViewVideo({source, name, isAuthTokenRequired, isFocused}: AttachmentViewVideoProps) {
    const pager = use(AttachmentPagerContext);
    const isScreenFocused = useIsScreenFocused();
    return (
        <VideoPlayer url={source} fileName={name} isAuthTokenRequired={isAuthTokenRequired} shouldPlay={isFocused && isScreenFocused} onTap={pager?.onTap} />
    );
}
