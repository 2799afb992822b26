/*
 * Checks how people are named and which of them a report shows, lists or addresses. Before each
 * test the store is filled again with five extra people who each have something odd about their
 * record. The first tests cover names, including formatting, sorting and sentences about whispers
 * and invitations. The group at the end covers the selection of accounts from a report's
 * participants.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Report} from '@/types';
import {aComment, aDM, aGroup, anAction, aRoom, aTask, aThread, BEN, MAYA, participantsOf, signInWith, TOM} from '../../../../../tests/builders';
import {startModel} from '../../../../../tests/setup/startModel';
import {getParticipantsAccountIDsForDisplay, getParticipantsList, getReportRecipientAccountIDs} from '../relations/participants';
import {getAdminRoomInvitedParticipants, getDisplayNameForParticipant, getDisplayNamesWithTooltips, getWhisperDisplayNames} from './displayNames';

const {NOTIFICATION_PREFERENCE} = CONST.REPORT;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const NAMELESS = {accountID: 201, login: 'kim@example.com'};
const BY_PHONE = {accountID: 202, login: `+12133734253${CONST.SMS.DOMAIN}`};
/** As the server names somebody who has only given a number. */
const DIGITS = {accountID: 205, login: `+12133734254${CONST.SMS.DOMAIN}`, displayName: '+12133734254'};
/**
 * Has the login of Ben under another account number, as when somebody is invited before the real
 * account is known. The tests expect the login in place of the name, and expect this account to
 * vanish from lists that hold the real Ben.
 */
const INVITED_BEN = {...BEN, accountID: 203, isOptimisticPersonalDetail: true};

startModel();
beforeEach(() => signInWith({people: [NAMELESS, BY_PHONE, INVITED_BEN, {accountID: 204, firstName: 'Secret'}, DIGITS], reports: [aDM()]}));

// Account 204 has only a first name, and 'Secret' must not appear: it is 'Hidden', or empty when
// that fallback is switched off. Account 999 has no record at all and is empty even with the
// fallback left at its default.
test.each<[Parameters<typeof getDisplayNameForParticipant>[0], string]>([
    [{accountID: BEN.accountID, shouldRemoveDomain: true, shouldAddCurrentUserPostfix: true}, 'Ben Okafor'],
    [{accountID: BEN.accountID, shouldUseShortForm: true}, 'Ben'],
    [{accountID: MAYA.accountID, shouldAddCurrentUserPostfix: true}, 'Maya Lind (you)'],
    [{accountID: INVITED_BEN.accountID, shouldUseShortForm: true}, 'ben@example.com'],
    [{accountID: NAMELESS.accountID, shouldUseShortForm: true, shouldRemoveDomain: true}, 'kim'],
    [{accountID: DIGITS.accountID}, '(213) 373-4254'],
    [{accountID: 204, shouldUseShortForm: true}, 'Hidden'],
    [{accountID: 204, shouldFallbackToHidden: false}, ''],
    [{accountID: 999}, ''],
])('%j is called %j', (options, name) => {
    expect(getDisplayNameForParticipant(options)).toBe(name);
});

test("a phone number is formatted once, and anew when the user's country becomes known", async () => {
    // Wraps the real formatter to count its calls. Two namings under country code 49 must cost one
    // call, and after the change to 1 the remembered international form must give way to the
    // national one.
    const format = jest.fn(formatPhoneNumber);
    const name = () => getDisplayNameForParticipant({accountID: BY_PHONE.accountID, formatPhoneNumber: format});
    await Korund.set(KORUNDKEYS.COUNTRY_CODE, 49);
    expect([name(), name()]).toEqual(['+1 213-373-4253', '+1 213-373-4253']);
    expect(format).toHaveBeenCalledTimes(1);

    await Korund.set(KORUNDKEYS.COUNTRY_CODE, 1);
    expect(name()).toBe('(213) 373-4253');
});

test('names with tooltips are sorted by name, then by account, and unknown pronouns are left out', () => {
    // The two people called 'Same' are given in the order 302, 301, so the expected 301, 302
    // proves that the account decides between equal names.
    const people = [
        {...TOM, pronouns: `${CONST.PRONOUNS.PREFIX}heHimHis`},
        {accountID: 302, login: 'Same', pronouns: `${CONST.PRONOUNS.PREFIX}new`},
        {accountID: 301, login: 'Same', pronouns: 'own words'},
    ];
    expect(
        getDisplayNamesWithTooltips(people, true, (left, right) => left.localeCompare(right)).map(({accountID, displayName, pronouns}) => [
            accountID,
            displayName,
            pronouns,
        ]),
    ).toEqual([
        [301, 'Same', 'own words'],
        [302, 'Same', undefined],
        [104, 'Tom', 'He / him / his'],
    ]);
});

test('whispers and invitations name their people', () => {
    expect(getWhisperDisplayNames(formatPhoneNumber, [MAYA.accountID])).toBe('you');
    expect(getWhisperDisplayNames(formatPhoneNumber, [TOM.accountID, BEN.accountID])).toBe('Tom, Ben');
    // Account 999 has no record, so the sentence must skip it without leaving a gap between Tom
    // and Ben.
    const invitation = anAction(CONST.REPORT.ACTIONS.TYPE.ROOM_CHANGE_LOG.INVITE_TO_ROOM, {
        targetAccountIDs: [TOM.accountID, 999, BEN.accountID],
        roomName: '#design',
    });
    expect(getAdminRoomInvitedParticipants(invitation)).toBe('invited Tom Reyes and Ben Okafor to #design');
});

describe('participants', () => {
    // Five participants: Maya, Ben, Ben's second account 203, the stranger 999 and Tom, whose
    // notifications are hidden. The display drops 203 alone, the group's list drops 999 too, and
    // the room's list also drops Tom.
    const participants = {...participantsOf([MAYA, BEN, INVITED_BEN, {accountID: 999}]), ...participantsOf([TOM], NOTIFICATION_PREFERENCE.HIDDEN)};

    test('nobody is shown twice, and a chat of two shows the other one', () => {
        expect(getParticipantsAccountIDsForDisplay(aGroup({participants}))).toEqual([101, 102, 104, 999]);
        expect(getParticipantsAccountIDsForDisplay(aDM())).toEqual([102]);
    });

    test('a group lists its hidden members, a room does not, and neither lists strangers', () => {
        expect(getParticipantsList(aGroup({participants}))).toEqual([101, 102, 104]);
        expect(getParticipantsList(aRoom({participants}))).toEqual([101, 102]);
    });

    test('of somebody who is leaving or joining, the last change counts', () => {
        const pendingChatMembers = [
            {accountID: '102', pendingAction: DELETE},
            {accountID: '104', pendingAction: DELETE},
            {accountID: '102', pendingAction: ADD},
        ];
        // Account 102 is removed and then added again, so it stays. For 104 the removal is the
        // last word, so it goes.
        expect(getParticipantsAccountIDsForDisplay(aGroup(), false, true, false, {pendingChatMembers})).toEqual([101, 102]);
    });

    test.each<[string, Report, number[]]>([
        ['a task goes to its assignee', aTask({managerID: TOM.accountID}), [104]],
        ['a task without one to nobody', aTask({managerID: 0}), []],
        ['a thread in a direct message to its other person', aThread(aDM(), aComment(), {participants: participantsOf([MAYA])}), [102]],
        ['nothing goes to the system', aGroup({participants: participantsOf([MAYA, TOM, {accountID: CONST.ACCOUNT_ID.DOVETTA}])}), [104]],
    ])('%s', (_, report, recipients) => {
        // Maya is the one who is signed in, so she isn't among the recipients in any of these
        // cases.
        expect(getReportRecipientAccountIDs(report, MAYA.accountID)).toEqual(recipients);
    });
});
