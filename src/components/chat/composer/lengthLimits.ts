/*
 * Two hooks that tell whether a text is over its limit and keep a flag for the notice. Comments
 * are measured by their converted length, and while typing this may be put off by a timer. Task
 * titles are measured by their plain length at once. The validators also return the result, so a
 * caller need not wait for the state to change.
 */
import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {getCommentLength, type ParsingDetails} from '@/libs/model/ReportUtils';

const PAUSE_MS = 300;

export function useHandleExceedMaxCommentLength() {
    const [hasExceededMaxCommentLength, setHasExceededMaxCommentLength] = useState(false);
    const cancelCheck = useRef<() => void>(undefined);
    // The ref is read at unmount, so it is the latest timer that gets cancelled.
    useEffect(() => () => cancelCheck.current?.(), []);

    /** Whether the comment may be sent. */
    const validateCommentMaxLength = (comment: string, details?: ParsingDetails): boolean => {
        // Drops a waiting check, which would otherwise overwrite this result with that of an older
        // text.
        cancelCheck.current?.();
        const isTooLong = getCommentLength(comment, details) > CONST.MAX_COMMENT_LENGTH;
        setHasExceededMaxCommentLength(isTooLong);
        return !isTooLong;
    };

    /** Counting means converting, which waits for a pause in the typing. A notice that is no longer true goes at once. */
    const validateWhileTyping = (comment: string, details?: ParsingDetails) => {
        cancelCheck.current?.();
        // The raw length only decides when to count, and the converted length still decides the
        // result. Below the limit and without a notice, three keys typed 100 ms apart lead to one
        // check, 300 ms after the third.
        if (hasExceededMaxCommentLength || comment.length > CONST.MAX_COMMENT_LENGTH) {
            validateCommentMaxLength(comment, details);
        } else {
            cancelCheck.current = startTimer(() => validateCommentMaxLength(comment, details), PAUSE_MS);
        }
    };

    return {hasExceededMaxCommentLength, validateCommentMaxLength, validateWhileTyping, setHasExceededMaxCommentLength};
}

export function useHandleExceedMaxTaskTitleLength() {
    const [hasExceededMaxTaskTitleLength, setHasExceededMaxTitleLength] = useState(false);

    // A missing title counts as empty and therefore fits.
    const validateTaskTitleMaxLength = (title = ''): boolean => {
        const isTooLong = title.length > CONST.TITLE_CHARACTER_LIMIT;
        setHasExceededMaxTitleLength(isTooLong);
        return !isTooLong;
    };

    return {hasExceededMaxTaskTitleLength, validateTaskTitleMaxLength, setHasExceededMaxTitleLength};
}
