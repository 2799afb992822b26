/*
 * Keeps which attachments are hidden and which one is current, for everything below it. Both live
 * in refs behind one unchanging context value, so an update redraws nobody: readers have to ask
 * again when they need the answer.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {AttachmentModalContext, type AttachmentModalContextValue, type CurrentAttachment} from '@/hooks/attachments/AttachmentModalContext';
import {useCurrentReportID} from '@/hooks/chat/useCurrentReportID';

export function AttachmentModalContextProvider({children}: {children: ReactNode}) {
    const currentReportID = useCurrentReportID()?.currentReportID;
    const hidden = useRef(new Map<string, boolean>());
    const current = useRef<CurrentAttachment>(undefined);

    // biome-ignore lint/correctness/useExhaustiveDependencies: what was revealed is forgotten with each change of chat
    useEffect(() => hidden.current.clear(), [currentReportID]);

    // The initializer runs once, and its functions read the refs at call time, so they do not go
    // stale.
    const [value] = useState<AttachmentModalContextValue>(() => ({
        // Undefined means that nothing was recorded for this key since the last change of chat,
        // which is not the same as `false`.
        isAttachmentHidden: (key) => hidden.current.get(key),
        updateHiddenAttachments: (key, isHidden) => {
            hidden.current.set(key, isHidden);
        },
        setCurrentAttachment: (attachment) => {
            current.current = attachment;
        },
        getCurrentAttachment: () => current.current,
    }));
    return <AttachmentModalContext value={value}>{children}</AttachmentModalContext>;
}
