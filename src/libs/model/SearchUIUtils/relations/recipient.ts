import {CONST} from '@/CONST';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isOpenExpenseReport} from '@/libs/model/ReportUtils/facts/states';
import type {Maybe, PersonalDetails, PersonalDetailsList, Report, ReportAction, Transaction} from '@/types';

/** In place of somebody whom a row doesn't have, or whom the results don't name. */
export const EMPTY_PERSONAL_DETAILS: PersonalDetails = {accountID: CONST.REPORT.OWNER_ACCOUNT_ID_FAKE, avatar: ''};

export function findPerson(people: Maybe<PersonalDetailsList>, accountID: Maybe<number>): PersonalDetails {
    return (accountID ? people?.[accountID] : undefined) ?? EMPTY_PERSONAL_DETAILS;
}

/** To whom an expense has gone. A draft has gone to nobody yet. */
export function getToFieldValueForTransaction(
    transaction: Pick<Transaction, 'amount'>,
    report: Maybe<Report>,
    people: Maybe<PersonalDetailsList>,
    reportAction?: Maybe<ReportAction>,
): PersonalDetails {
    if (!report || isOpenExpenseReport(report)) {
        return EMPTY_PERSONAL_DETAILS;
    }
    if (report.ownerAccountID && isPayAction(reportAction)) {
        return findPerson(people, report.ownerAccountID);
    }
    // Between people either may have paid for the other.
    const isByManager = !!report.managerID && (transaction.amount < 0 || reportAction?.actorAccountID === report.managerID);
    const goesToOwner = report.type === CONST.REPORT.TYPE.IOU && isByManager;
    return findPerson(people, goesToOwner ? report.ownerAccountID : report.managerID);
}
