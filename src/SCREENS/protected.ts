/** Signed-in screens whose presence shows that the signed-in navigator is mounted. */
export const PROTECTED_SCREENS = {
    HOME: 'Home',
    DOVETTA: 'Dovetta',
    REPORT_ATTACHMENTS: 'ReportAttachments',
    REPORT_ADD_ATTACHMENT: 'ReportAddAttachment',
    TRACK_EXPENSE: 'TrackExpense',
    SUBMIT_EXPENSE: 'SubmitExpense',
} as const;
