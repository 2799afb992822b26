import {CONST} from '@/CONST';
import {escapeText} from '@/common/htmlEntities';
import type {Message} from '@/types';
import {getDelegateAccountID} from '../relations/people';
import {buildActionFrame} from './actionFrame';

const {TEXT, COMMENT} = CONST.REPORT.MESSAGE.TYPE;

/** For something that the user did by hand. */
export function buildEventFrame(created?: string) {
    return {...buildActionFrame(created), automatic: false};
}

/** For what a delegate may do in the user's name. */
export function buildDelegatedEventFrame() {
    return {...buildEventFrame(), delegateAccountID: getDelegateAccountID()};
}

/** The frame without a picture and without saying whether it is shown. */
export function buildBareFrame() {
    const {avatar: _avatar, shouldShow: _shouldShow, ...frame} = buildActionFrame();
    return frame;
}

export function buildTextFragment(text: string, style: 'normal' | 'strong' = 'normal'): Message {
    return {type: TEXT, style, text};
}

/** Given markup must have its names encoded already. */
export function buildCommentFragment(text: string, html: string = escapeText(text)): Message {
    return {type: COMMENT, text, html};
}

export function buildMutedFragment(text: string, html: string = escapeText(text)): Message {
    return buildCommentFragment(text, `<muted-text>${html}</muted-text>`);
}
