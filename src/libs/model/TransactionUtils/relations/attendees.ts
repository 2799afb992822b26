import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import type {Attendee, Maybe, PersonalDetails, Transaction} from '@/types';
import {isExpenseUnreported} from '../facts/states';

export function getReportOwnerAsAttendee(transaction: Maybe<Transaction>, currentUser?: Maybe<PersonalDetails>): Attendee | undefined {
    const accountID = isExpenseUnreported(transaction)
        ? (currentUser?.accountID ?? getCurrentUserAccountID())
        : getReportOrDraftReport(transaction?.reportID)?.ownerAccountID;
    const details = getPersonalDetail(accountID);
    if (!details?.login) {
        return undefined;
    }
    const {login, avatarThumbnail = ''} = details;
    const displayName = details.displayName || login;
    return {email: login, login, displayName, accountID, text: displayName, searchText: displayName, avatarUrl: avatarThumbnail, selected: true};
}

/** Before any edit. Where nobody is named, it was the expense's owner alone. */
export function getOriginalAttendees(transaction: Maybe<Transaction>, currentUser?: Maybe<PersonalDetails>): Attendee[] {
    if (transaction?.comment?.attendees?.length) {
        return transaction.comment.attendees;
    }
    const owner = getReportOwnerAsAttendee(transaction, currentUser);
    return owner ? [owner] : [];
}

export function getAttendees(transaction: Maybe<Transaction>, currentUser?: Maybe<PersonalDetails>): Attendee[] {
    return transaction?.modifiedAttendees?.length ? transaction.modifiedAttendees : getOriginalAttendees(transaction, currentUser);
}
