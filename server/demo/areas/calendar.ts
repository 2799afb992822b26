/*
 * Adds a chat between Priya and the calendar bot, with one message that carries two events. The
 * bot's account and details are stored first, since the chat and the message need its accountID.
 */
import {CONST} from '@/CONST';
import {buildChat, buildComment} from '../../records/builders';
import {DAY_MINUTES, type DemoArea} from '../stage';

/** The calendar bot tells Priya when it takes her to be away. */
export const addCalendar: DemoArea = ({services: {accounts, store}, records, people: {priya}, ago, day}) => {
    const {accountID} = accounts.ensure(CONST.EMAIL.HORAVEL);
    store.setDetails(accountID, {
        accountID,
        login: CONST.EMAIL.HORAVEL,
        displayName: 'Horavel',
        firstName: 'Horavel',
        lastName: '',
        avatar: '',
        validated: true,
    });
    const list = buildComment(ago(2 * DAY_MINUTES), accountID, 'These days are marked as out of office in your calendar.');
    // day counts back, so negative numbers lie ahead: Lisbon runs from nine to twelve days from
    // now. It has bare dates, while the dentist has hours too.
    const events = [
        {id: 'lisbon', summary: 'Lisbon', start: day(-9), end: day(-12)},
        {id: 'dentist', summary: 'Dentist', start: `${day(-4)} 14:00:00.000`, end: `${day(-4)} 15:30:00.000`},
    ];
    // originalMessage comes after the spread and replaces any that buildComment has set.
    records.createReport(buildChat(ago(3 * DAY_MINUTES), [accountID, priya.accountID]), [{...list, originalMessage: {html: '', whisperedTo: [], events}}]);
};
