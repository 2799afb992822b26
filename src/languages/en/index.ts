import {accessibilityHints} from './accessibilityHints';
import {activateCardPage} from './activateCardPage';
import {additionalDetailsStep} from './additionalDetailsStep';
import {addPaymentCardPage} from './addPaymentCardPage';
import {addPersonalBankAccountPage} from './addPersonalBankAccountPage';
import {agreementsStep} from './agreementsStep';
import {allCountries} from './allCountries';
import {allSettingsScreen} from './allSettingsScreen';
import {allStates} from './allStates';
import {appReviewModal} from './appReviewModal';
import {attachmentPicker} from './attachmentPicker';
import {attachmentView} from './attachmentView';
import {autoSubmitModal} from './autoSubmitModal';
import {avatarCropModal} from './avatarCropModal';
import {avatarPage} from './avatarPage';
import {avatarWithImagePicker} from './avatarWithImagePicker';
import {bankAccount} from './bankAccount';
import {baseUpdateAppModal} from './baseUpdateAppModal';
import {beneficialOwnerInfoStep} from './beneficialOwnerInfoStep';
import {billingCurrency} from './billingCurrency';
import {businessInfoStep} from './businessInfoStep';
import {cardPage} from './cardPage';
import {cardTransactions} from './cardTransactions';
import {chatRows} from './chatRows';
import {checkForUpdatesModal} from './checkForUpdatesModal';
import {classmendPage} from './classmendPage';
import {closeAccountPage} from './closeAccountPage';
import {common} from './common';
import {companyStep} from './companyStep';
import {completeVerificationStep} from './completeVerificationStep';
import {composer} from './composer';
import {confirmation} from './confirmation';
import {connectBankAccountStep} from './connectBankAccountStep';
import {connectionCompletePage} from './connectionCompletePage';
import {contact} from './contact';
import {contactPermissionModal} from './contactPermissionModal';
import {contacts} from './contacts';
import {countryStep} from './countryStep';
import {customApprovalWorkflow} from './customApprovalWorkflow';
import {debug} from './debug';
import {delegate} from './delegate';
import {desktopApplicationMenu} from './desktopApplicationMenu';
import {desktopAppRetiredPage} from './desktopAppRetiredPage';
import {detailsPage} from './detailsPage';
import {discardChangesConfirmation} from './discardChangesConfirmation';
import {distance} from './distance';
import {docusignStep} from './docusignStep';
import {domain} from './domain';
import {draggableList} from './draggableList';
import {duplicateReview} from './duplicateReview';
import {emailDeliveryFailurePage} from './emailDeliveryFailurePage';
import {emojiPicker} from './emojiPicker';
import {emptyAreas} from './emptyAreas';
import {emptySearchView} from './emptySearchView';
import {exitSurvey} from './exitSurvey';
import {expenseChoices} from './expenseChoices';
import {expenseEntry} from './expenseEntry';
import {expenseTable} from './expenseTable';
import {expenseView} from './expenseView';
import {exportTexts} from './export';
import {failedToLockAccountPage} from './failedToLockAccountPage';
import {fileDownload} from './fileDownload';
import {filePicker} from './filePicker';
import {footer} from './footer';
import {form} from './form';
import {genericErrorPage} from './genericErrorPage';
import {getAssistancePage} from './getAssistancePage';
import {groupChat} from './groupChat';
import {guides} from './guides';
import {helpPanel} from './helpPanel';
import {historyMenu} from './historyMenu';
import {horavel} from './horavel';
import {initialSettingsPage} from './initialSettingsPage';
import {iou} from './iou';
import {keyboardShortcutsPage} from './keyboardShortcutsPage';
import {languagePage} from './languagePage';
import {listBoundary} from './listBoundary';
import {location} from './location';
import {lockAccountPage} from './lockAccountPage';
import {lockedAccount} from './lockedAccount';
import {login} from './login';
import {loginForm} from './loginForm';
import {mentionSuggestions} from './mentionSuggestions';
import {mergeAccountsPage} from './mergeAccountsPage';
import {messages} from './messages';
import {migratedUserWelcomeModal} from './migratedUserWelcomeModal';
import {modal} from './modal';
import {moderation} from './moderation';
import {newChatPage} from './newChatPage';
import {newRoomPage} from './newRoomPage';
import {newTaskPage} from './newTaskPage';
import {nextStep} from './nextStep';
import {notFound} from './notFound';
import {onboarding} from './onboarding';
import {onfidoStep} from './onfidoStep';
import {openAppFailureModal} from './openAppFailureModal';
import {ownershipInfoStep} from './ownershipInfoStep';
import {parentReportAction} from './parentReportAction';
import {passwordForm} from './passwordForm';
import {paymentMethodList} from './paymentMethodList';
import {perDiemSteps} from './perDiemSteps';
import {personalDetails} from './personalDetails';
import {personalInfoStep} from './personalInfoStep';
import {preferencesPage} from './preferencesPage';
import {priorityModePage} from './priorityModePage';
import {privateNotes} from './privateNotes';
import {privatePersonalDetails} from './privatePersonalDetails';
import {productTrainingTooltip} from './productTrainingTooltip';
import {pronouns} from './pronouns';
import {qrCodes} from './qrCodes';
import {quickAction} from './quickAction';
import {receipt} from './receipt';
import {recoveryCodeForm} from './recoveryCodeForm';
import {reimbursementAccountLoadingAnimation} from './reimbursementAccountLoadingAnimation';
import {report} from './report';
import {reportActionCompose} from './reportActionCompose';
import {reportActionContextMenu} from './reportActionContextMenu';
import {reportActionsView} from './reportActionsView';
import {reportCardLostOrDamaged} from './reportCardLostOrDamaged';
import {reportChores} from './reportChores';
import {reportDetailsPage} from './reportDetailsPage';
import {reportEvents} from './reportEvents';
import {reportHeader} from './reportHeader';
import {reportLayout} from './reportLayout';
import {reportSettingsPage} from './reportSettingsPage';
import {roomMembersPage} from './roomMembersPage';
import {scheduledCall} from './scheduledCall';
import {search} from './search';
import {searchBulk} from './searchBulk';
import {searchFilters} from './searchFilters';
import {searchPage} from './searchPage';
import {securityPage} from './securityPage';
import {selectionList} from './selectionList';
import {session} from './session';
import {settlement} from './settlement';
import {share} from './share';
import {sidebarScreen} from './sidebarScreen';
import {signerInfoStep} from './signerInfoStep';
import {smsDeliveryFailurePage} from './smsDeliveryFailurePage';
import {splitExpense} from './splitExpense';
import {spreadsheet} from './spreadsheet';
import {statementPage} from './statementPage';
import {statusPage} from './statusPage';
import {subscription} from './subscription';
import {tabSelector} from './tabSelector';
import {task} from './task';
import {tendaraNoAccess} from './tendaraNoAccess';
import {termsOfUse} from './termsOfUse';
import {termsStep} from './termsStep';
import {testDrive} from './testDrive';
import {themePage} from './themePage';
import {threads} from './threads';
import {timezonePage} from './timezonePage';
import {trackedExpense} from './trackedExpense';
import {transactionMerge} from './transactionMerge';
import {travel} from './travel';
import {twoFactorAuth} from './twoFactorAuth';
import {twoFactorAuthForm} from './twoFactorAuthForm';
import {unbuiltPage} from './unbuiltPage';
import {unlinkLoginForm} from './unlinkLoginForm';
import {unlockAccountPage} from './unlockAccountPage';
import {updateRequiredView} from './updateRequiredView';
import {validateCodeForm} from './validateCodeForm';
import {verifyAccount} from './verifyAccount';
import {videoPlayer} from './videoPlayer';
import {violations} from './violations';
import {walletPage} from './walletPage';
import {workflowsApproverPage} from './workflowsApproverPage';
import {workflowsDelayedSubmissionPage} from './workflowsDelayedSubmissionPage';
import {workflowsPage} from './workflowsPage';
import {workflowsPayerPage} from './workflowsPayerPage';
import {workspace} from './workspace';
import {workspaceActions} from './workspaceActions';
import {workspaceApprovalModes} from './workspaceApprovalModes';
import {yearPickerPage} from './yearPickerPage';

/** The English texts. They fix the keys that every other language has to have, and what each takes. */
export const en = {
    yearPickerPage,
    workflowsDelayedSubmissionPage,
    workflowsPayerPage,
    workflowsApproverPage,
    walletPage,
    videoPlayer,
    qrCodes,
    share,
    unlockAccountPage,
    travel,
    transactionMerge,
    duplicateReview,
    reportChores,
    threads,
    tendaraNoAccess,
    tabSelector,
    signerInfoStep,
    sidebarScreen,
    selectionList,
    youHaveBeenBanned: "Note: You've been banned from chatting in this channel.",
    accessibilityHints,
    activateCardPage,
    addPaymentCardPage,
    addPersonalBankAccountPage,
    additionalDetailsStep,
    agreementsStep,
    allCountries,
    allSettingsScreen,
    allStates,
    appReviewModal,
    attachmentPicker,
    attachmentView,
    autoSubmitModal,
    avatarCropModal,
    avatarPage,
    avatarWithImagePicker,
    bankAccount,
    baseUpdateAppModal,
    beneficialOwnerInfoStep,
    billingCurrency,
    businessInfoStep,
    cardPage,
    cardTransactions,
    chatRows,
    checkForUpdatesModal,
    classmendPage,
    closeAccountPage,
    common,
    companyStep,
    completeVerificationStep,
    composer,
    confirmation,
    connectBankAccountStep,
    connectionCompletePage,
    contact,
    contactPermissionModal,
    contacts,
    countryStep,
    customApprovalWorkflow,
    debug,
    delegate,
    emptyAreas,
    desktopAppRetiredPage,
    desktopApplicationMenu,
    detailsPage,
    discardChangesConfirmation,
    distance,
    docusignStep,
    domain,
    draggableList,
    emailDeliveryFailurePage,
    emojiPicker,
    emptySearchView,
    exitSurvey,
    expenseChoices,
    expenseTable,
    expenseEntry,
    expenseView,
    export: exportTexts,
    failedToLockAccountPage,
    fileDownload,
    filePicker,
    footer,
    form,
    genericErrorPage,
    getAssistancePage,
    groupChat,
    guides,
    helpPanel,
    historyMenu,
    horavel,
    initialSettingsPage,
    iou,
    keyboardShortcutsPage,
    languagePage,
    listBoundary,
    location,
    lockAccountPage,
    lockedAccount,
    login,
    loginForm,
    mentionSuggestions,
    mergeAccountsPage,
    messages,
    migratedUserWelcomeModal,
    modal,
    moderation,
    newChatPage,
    newRoomPage,
    newTaskPage,
    nextStep,
    notFound,
    onboarding,
    onfidoStep,
    openAppFailureModal,
    ownershipInfoStep,
    parentReportAction,
    passwordForm,
    paymentMethodList,
    perDiemSteps,
    personalDetails,
    preferencesPage,
    personalInfoStep,
    priorityModePage,
    privateNotes,
    privatePersonalDetails,
    productTrainingTooltip,
    pronouns,
    quickAction,
    receipt,
    recoveryCodeForm,
    reimbursementAccountLoadingAnimation,
    report,
    reportActionCompose,
    reportActionContextMenu,
    reportActionsView,
    reportCardLostOrDamaged,
    reportDetailsPage,
    reportEvents,
    reportHeader,
    reportLayout,
    reportSettingsPage,
    roomMembersPage,
    scheduledCall,
    search,
    searchBulk,
    searchFilters,
    searchPage,
    securityPage,
    session,
    settlement,
    smsDeliveryFailurePage,
    splitExpense,
    spreadsheet,
    statementPage,
    statusPage,
    subscription,
    task,
    termsOfUse,
    termsStep,
    themePage,
    testDrive,
    timezonePage,
    trackedExpense,
    twoFactorAuth,
    twoFactorAuthForm,
    unbuiltPage,
    unlinkLoginForm,
    updateRequiredView,
    validateCodeForm,
    verifyAccount,
    violations,
    workflowsPage,
    workspace,
    workspaceActions,
    workspaceApprovalModes,
};
