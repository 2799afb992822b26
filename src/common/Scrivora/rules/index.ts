import type {Rule} from '../types';
import {codeFence, inlineCodeBlock} from './code';
import {EMPHASIS_RULES, emoji} from './emphasis';
import {heading1, newline, quote} from './lines';
import {attachmentLink, autolink, email, image, link, video} from './links';
import {autoEmail, hereMentions, reportMentions, userMentions} from './logins';

/** What an earlier rule has taken, no later one looks into: first code, then addresses, whose "#", "@" and "_" are no marks. */
export const RULES: readonly Rule[] = [
    codeFence,
    inlineCodeBlock,
    video,
    image,
    attachmentLink,
    link,
    email,
    autolink,
    userMentions,
    hereMentions,
    reportMentions,
    autoEmail,
    heading1,
    quote,
    ...EMPHASIS_RULES,
    emoji,
    newline,
];

export const RAW_INPUT_RULES: readonly Rule[] = RULES.filter((rule) => rule !== newline);
