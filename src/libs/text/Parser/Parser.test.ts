/*
 * Runs the parser against a real store to see which names mentions get, and then checks how short
 * mentions are completed. The store is filled, read through Parser and cleared within one test, so
 * the order of its steps matters.
 */
import '../../../../tests/network/serverAddress';
import {Scrivora} from '@/common/Scrivora';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {setUpTestApp} from '../../../../tests/network/testApp';
import {getParsedMessageWithShortMentions, Parser} from '.';

setUpTestApp();

/**
 * Three accounts and three reports: the first has a full record, the second lacks a login or a
 * report name, the third is not stored.
 */
const MENTIONS = [1, 2, 3].map((id) => `<mention-user accountID="${id}"/> <mention-report reportID="${id}"/>`).join(' ');

test("mentions get their names from the store, or from the caller's names alone, and none outlives the store", async () => {
    Scrivora.setLogger({alert: () => {}});
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {
        1: {accountID: 1, login: 'maya@example.com', displayName: 'Maya'},
        2: {accountID: 2, displayName: 'Leo'},
    });
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'), {reportID: '1', reportName: '#design'});
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '2'), {reportID: '2'});
    // A login goes before a display name, and a report without a name shows its ID.
    expect(Parser.htmlToText(MENTIONS)).toBe('@maya@example.com #design @Leo 2 @Hidden #Hidden');
    // The caller names only account 3, so accounts 1 and 2 are hidden although the store knows
    // them. Report names were not given and still come from the store.
    expect(Parser.htmlToMarkdown(MENTIONS, {accountIDToName: {3: 'Ada'}})).toBe('@Hidden #design @Hidden 2 @Ada #Hidden');
    await Korund.clear();
    expect(Parser.htmlToText(MENTIONS)).toBe('@Hidden #Hidden @Hidden #Hidden @Hidden #Hidden');
});

test('a short mention of a colleague is written out', () => {
    // The rule for reports is off so that "#a" stays plain text.
    const message = {text: '*@Maya* @nobody @maya@other.com #a', availableMentionLogins: ['maya'], parserOptions: {disabledRules: ['reportMentions']}};
    const rest = '@nobody <mention-user>@maya@other.com</mention-user> #a';
    expect(getParsedMessageWithShortMentions({...message, userEmailDomain: 'example.com'})).toBe(
        `<strong><mention-user>@maya@example.com</mention-user></strong> ${rest}`,
    );
    // Without the user's domain there is no login to build, so the HTML comes back as parsed.
    expect(getParsedMessageWithShortMentions(message)).toBe(`<strong>@Maya</strong> ${rest}`);
});
