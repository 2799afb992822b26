/*
 * Picks one of two test drive windows by the stored intro choice. Admins are led to the demo page,
 * or to their admins room if they decline. Others enter the email of their boss, which is verified
 * before an expense with a test receipt is drafted and its confirmation page opens. Navigation is
 * passed to closeAndThen, so it happens after the window has closed, while the draft is filled
 * before that.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useOnboardingMessages} from '@/hooks/account/useOnboardingMessages';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {
    initMoneyRequest,
    setMoneyRequestAmount,
    setMoneyRequestCreated,
    setMoneyRequestDescription,
    setMoneyRequestMerchant,
    setMoneyRequestParticipants,
    setMoneyRequestReceipt,
} from '@/libs/actions/IOU';
import {getToday} from '@/libs/actions/IOU/today';
import {isLinkedPageOpen} from '@/libs/actions/OnboardingFlow/leave';
import {AccountExistsError, verifyTestDriveRecipient} from '@/libs/actions/OnboardingFlow/testDrive';
import {Log} from '@/libs/base/Log';
import {generateReportID, isAdminRoom} from '@/libs/model/ReportUtils';
import {generateAccountID} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {setTestReceipt} from '@/libs/services/setTestReceipt';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {ROUTES} from '@/ROUTES';
import {BaseTestDriveModal, type CloseAndThen} from './BaseTestDriveModal';

/**
 * React Native bundles an image as a number, the web as a path, hence the two types.
 */
const RECEIPT = require('../../../../assets/images/fake-test-drive-employee-receipt.jpg') as number | string;
const {MANAGE_TEAM, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
/**
 * The setters below and the confirmation route use this one ID, so that they all mean the same
 * draft.
 */
const {OPTIMISTIC_TRANSACTION_ID: DRAFT_ID} = CONST.IOU;

function openAdminsRoom(): void {
    // A page opened through a link stays in front; the room must not cover it.
    if (isLinkedPageOpen()) {
        return;
    }
    // Read when the window has closed, not when it was drawn. With no chat, or one that is not an
    // admin room, the user stays where they are and only a log line is written.
    const chat = getReport(Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.chatReportID);
    if (chat && isAdminRoom(chat)) {
        Log.info('[AdminTestDriveModal] Navigating to report', false, {reportID: chat.reportID});
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(chat.reportID));
    } else {
        Log.info('[AdminTestDriveModal] Not an admin room');
    }
}

function AdminTestDriveModal() {
    const {translate} = useLocalize();
    return (
        <BaseTestDriveModal
            description={translate('testDrive.modal.description')}
            onConfirm={(closeAndThen) => closeAndThen(() => Navigation.navigate(ROUTES.TEST_DRIVE_DEMO_ROOT))}
            onHelp={openAdminsRoom}
        />
    );
}

type ExpenseOfTestDrive = ReturnType<typeof useOnboardingMessages>['testDrive']['EMPLOYEE_FAKE_RECEIPT'];

/** An expense that only has to be sent. */
function prepareExpense(
    email: string,
    file: {uri: string; name: string},
    expense: ExpenseOfTestDrive,
    start: Partial<Parameters<typeof initMoneyRequest>[0]>,
): string {
    const reportID = generateReportID();
    // Taken once, so that the draft and the expense carry the same day even if midnight passes in
    // between.
    const created = getToday();
    // Starts the draft, so it has to come before the setters that fill it. The fixed fields follow
    // the spread and win over whatever start contains.
    initMoneyRequest({...start, reportID, isFromGlobalCreate: false, newIouRequestType: CONST.IOU.REQUEST_TYPE.SCAN, currentDate: created});
    setMoneyRequestReceipt(DRAFT_ID, file.uri, file.name, true, CONST.TEST_RECEIPT.FILE_TYPE, false, true);
    // Only the email is known of the recipient, so the account ID is generated from it and it
    // serves as the name too.
    setMoneyRequestParticipants(DRAFT_ID, [{accountID: generateAccountID(email), login: email, displayName: email, selected: true}]);
    setMoneyRequestAmount(DRAFT_ID, expense.AMOUNT, expense.CURRENCY);
    setMoneyRequestDescription(DRAFT_ID, expense.DESCRIPTION, true);
    setMoneyRequestMerchant(DRAFT_ID, expense.MERCHANT, true);
    setMoneyRequestCreated(DRAFT_ID, created, true);
    return reportID;
}

/** On a wide window the chat with the first tasks is open already. A phone would ask for one more press. */
function openFirstChat(): void {
    const reportID = Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
    // All three must hold: a known chat, a narrow layout and no linked page. The layout is asked
    // for by a plain call because no hook can run here, outside of rendering.
    if (reportID && getIsNarrowLayout() && !isLinkedPageOpen()) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    }
}

/** Shows the app to somebody's boss, with an expense to approve. */
function EmployeeTestDriveModal({bossEmail = ''}: {bossEmail?: string}) {
    const {translate} = useLocalize();
    const {testDrive} = useOnboardingMessages();
    const currentUserPersonalDetails = useCurrentUserPersonalDetails();
    const [onboarding] = useKorund(KORUNDKEYS.NVP_ONBOARDING);
    // The email from the route is only the first value; after that the field belongs to the user.
    const [email, setEmail] = useState(bossEmail);
    const [errorKey, setErrorKey] = useState<PlainTranslationKey>();
    const [isLoading, setIsLoading] = useState(false);

    // Leaves the window open for another try. An AccountExistsError brings its own text, any other
    // failure shows the general one.
    const fail = (message: string, error: unknown) => {
        Log.warn(`[EmployeeTestDriveModal] ${message}`, {error});
        setErrorKey(error instanceof AccountExistsError ? error.translationKey : 'common.genericErrorMessage');
        setIsLoading(false);
    };
    const send = async (closeAndThen: CloseAndThen) => {
        // The trimmed email is what gets checked, verified and put into the expense. The field
        // itself keeps what was typed.
        const recipient = email.trim();
        if (!Str.isValidEmail(recipient)) {
            setErrorKey('common.error.email');
            return;
        }
        setErrorKey(undefined);
        // Only fail turns this off again. On success it stays on while the window closes.
        setIsLoading(true);
        try {
            await verifyTestDriveRecipient(recipient);
        } catch (error) {
            fail('Error verifying test drive recipient', error);
            // Without this return, an expense would be prepared for a recipient who was not
            // verified.
            return;
        }
        Log.info('[EmployeeTestDriveModal] Test drive recipient verified');
        await setTestReceipt(
            RECEIPT,
            'jpg',
            (uri, _file, name) => {
                // Runs once the receipt has a file. The draft is complete before the window
                // closes, and the confirmation page finds it by DRAFT_ID and this report ID.
                const reportID = prepareExpense(recipient, {uri, name}, testDrive.EMPLOYEE_FAKE_RECEIPT, {currentUserPersonalDetails});
                const {ACTION, TYPE} = CONST.IOU;
                closeAndThen(() => Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(ACTION.CREATE, TYPE.SUBMIT, DRAFT_ID, reportID)));
            },
            (error) => fail('Error setting test receipt', error),
        );
    };

    // Declining leads to the first chat only if the stored flag is exactly false. If it is true or
    // missing, onHelp is undefined and the window just closes.
    return (
        <BaseTestDriveModal
            description={translate('testDrive.modal.employee.description')}
            isConfirmLoading={isLoading}
            onConfirm={send}
            onHelp={onboarding?.testDriveModalDismissed === false ? openFirstChat : undefined}
        >
            <TextInput
                label={translate('testDrive.modal.employee.email')}
                accessibilityLabel={translate('testDrive.modal.employee.email')}
                value={email}
                onChangeText={(text) => {
                    setEmail(text);
                    setErrorKey(undefined);
                }}
                errorText={errorKey && translate(errorKey)}
                inputMode="email"
                autoCapitalize="none"
            />
        </BaseTestDriveModal>
    );
}

export function TestDriveModal({route}: {route: {params?: {bossEmail?: string}}}) {
    const [introSelected] = useKorund(KORUNDKEYS.NVP_INTRO_SELECTED);
    // A choice that is missing counts as not an admin, so the employee window is shown.
    const isAdmin = introSelected?.choice === MANAGE_TEAM || introSelected?.choice === TRACK_WORKSPACE;
    return isAdmin ? <AdminTestDriveModal /> : <EmployeeTestDriveModal bossEmail={route.params?.bossEmail} />;
}
