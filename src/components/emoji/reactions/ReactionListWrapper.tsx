/*
 * Keeps one popover for all messages below it and opens it through a ref shared by context. A
 * message calls showReactionList on that ref, which stores what to show and where, so opening the
 * list doesn't render the messages' wrapper again.
 */
import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {ReactionListContext, type ReactionListHandle} from '@/hooks/chat/ReactionListContext';
import {getMenuPlace, type MenuPlace} from '@/libs/ui/getMenuPlace';
import {ignoreRelease} from '@/libs/ui/ignoreRelease';
import {BasePopoverReactionList} from './BasePopoverReactionList';

type Opening = {reportActionID: string; emojiName: string; place: MenuPlace};

/**
 * Nothing is rendered until the first opening. After that, hiding changes isVisible alone and
 * keeps the content in place.
 */
function PopoverReactionList({ref}: {ref: Ref<ReactionListHandle>}) {
    const [opening, setOpening] = useState<Opening>();
    const [isVisible, setIsVisible] = useState(false);
    const hide = () => setIsVisible(false);

    useImperativeHandle(ref, () => ({
        showReactionList: async (event, anchor, emojiName, reportActionID) => {
            ignoreRelease(event);
            // The place is awaited before either state is set, so the popover never becomes
            // visible at the place of the previous opening.
            setOpening({reportActionID, emojiName, place: await getMenuPlace(event, anchor)});
            setIsVisible(true);
        },
        hideReactionList: hide,
        // The handle has no dependency list and is rebuilt on each render, which lets this read
        // the latest opening. An empty ID matches nothing.
        isActiveReportAction: (reportActionID) => !!reportActionID && opening?.reportActionID === reportActionID,
    }));

    return opening ? <BasePopoverReactionList {...opening} isVisible={isVisible} onClose={hide} /> : null;
}

/** Gives the messages of a screen their one list of who reacted. */
export function ReactionListWrapper({children}: {children: ReactNode}) {
    const list = useRef<ReactionListHandle>(null);
    return (
        <ReactionListContext value={list}>
            {children}
            <PopoverReactionList ref={list} />
        </ReactionListContext>
    );
}
