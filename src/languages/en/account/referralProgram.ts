/*
 * Words the invitation of new people, with one text for each way to do it, keyed by the referral
 * content types in CONST.
 */
import {CONST} from '@/CONST';

/**
 * Unpacked so that the constants can serve as short computed keys below. Renaming one in CONST
 * breaks this line first.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

export const referralProgram = {
    copyLink: 'Copy your invitation link',
    title: 'Tell somebody about Ledgerra',
    texts: {
        [SUBMIT_EXPENSE]: 'Submit an expense to somebody who is new here, such as your boss. They get an invitation along with it.',
        [START_CHAT]: 'Start a chat with somebody who is new here. Your first message is their invitation.',
        [PAY_SOMEONE]: 'Pay somebody who is new here. The money waits for them until they have signed up.',
        [REFER_FRIEND]: 'Know somebody who still collects receipts in a shoebox? Send them your link.',
        [SHARE_CODE]: 'Show your code or send your link, and a chat with you is the first thing that they see.',
    },
};
