/** Raise it when a table changes. A data file of another version is put aside and the server starts with a new one. */
export const SCHEMA_VERSION = 8;

export const SCHEMA = `
-- People. One who was only named by others, in an invitation say, has a row but has not joined.
CREATE TABLE accounts (
    accountID INTEGER PRIMARY KEY AUTOINCREMENT,
    login TEXT NOT NULL UNIQUE,
    isJoined INTEGER NOT NULL DEFAULT 0,
    isValidated INTEGER NOT NULL DEFAULT 0,
    isLocked INTEGER NOT NULL DEFAULT 0,
    isClosed INTEGER NOT NULL DEFAULT 0,
    singleSignOn TEXT NOT NULL DEFAULT 'off',
    hasDeliveryFailure INTEGER NOT NULL DEFAULT 0,
    twoFactorSecret TEXT,
    isTwoFactorOn INTEGER NOT NULL DEFAULT 0,
    lastTwoFactorStep INTEGER NOT NULL DEFAULT 0,
    details TEXT NOT NULL DEFAULT '{}',
    lastUpdateID INTEGER NOT NULL DEFAULT 1
);
CREATE TABLE recoveryCodes (accountID INTEGER NOT NULL, hash TEXT NOT NULL, PRIMARY KEY (accountID, hash)) WITHOUT ROWID;
CREATE TABLE otherLogins (
    login TEXT PRIMARY KEY,
    accountID INTEGER NOT NULL,
    isValidated INTEGER NOT NULL DEFAULT 0
) WITHOUT ROWID;
CREATE TABLE delegates (
    ownerID INTEGER NOT NULL,
    delegateID INTEGER NOT NULL,
    role TEXT NOT NULL,
    PRIMARY KEY (ownerID, delegateID)
) WITHOUT ROWID;

-- Ways in. No secret lies here in the clear.
CREATE TABLE codes (
    accountID INTEGER NOT NULL,
    purpose TEXT NOT NULL,
    hash TEXT,
    expires INTEGER NOT NULL,
    triesLeft INTEGER NOT NULL,
    windowStart INTEGER NOT NULL,
    sentInWindow INTEGER NOT NULL,
    PRIMARY KEY (accountID, purpose)
) WITHOUT ROWID;
CREATE TABLE devices (
    partnerUserID TEXT PRIMARY KEY,
    secretHash TEXT NOT NULL,
    accountID INTEGER NOT NULL
) WITHOUT ROWID;
CREATE TABLE tokens (
    hash TEXT PRIMARY KEY,
    kind TEXT NOT NULL,
    accountID INTEGER NOT NULL,
    actorID INTEGER NOT NULL,
    partnerUserID TEXT,
    expires INTEGER NOT NULL
) WITHOUT ROWID;
CREATE INDEX tokensOfAccount ON tokens (accountID);
CREATE TABLE mails (
    mailID INTEGER PRIMARY KEY AUTOINCREMENT,
    recipient TEXT NOT NULL,
    subject TEXT NOT NULL,
    body TEXT NOT NULL,
    code TEXT,
    link TEXT,
    sent INTEGER NOT NULL
);

-- The records that the app knows, under the app's own keys. What belongs to one person alone lies beside them and is laid over them.
CREATE TABLE records (key TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID;
CREATE TABLE ownRecords (
    accountID INTEGER NOT NULL,
    key TEXT NOT NULL,
    value TEXT NOT NULL,
    PRIMARY KEY (accountID, key)
) WITHOUT ROWID;
CREATE TABLE actions (
    actionID TEXT PRIMARY KEY,
    reportID TEXT NOT NULL,
    created TEXT NOT NULL,
    value TEXT NOT NULL
);
CREATE INDEX actionsOfReport ON actions (reportID, created, actionID);

-- Who belongs to what. Kept up to date from the records.
CREATE TABLE reportMembers (reportID TEXT NOT NULL, accountID INTEGER NOT NULL, PRIMARY KEY (reportID, accountID)) WITHOUT ROWID;
CREATE INDEX reportsOfMember ON reportMembers (accountID, reportID);
CREATE TABLE policyMembers (policyID TEXT NOT NULL, accountID INTEGER NOT NULL, role TEXT NOT NULL, PRIMARY KEY (policyID, accountID)) WITHOUT ROWID;
CREATE INDEX policiesOfMember ON policyMembers (accountID, policyID);
CREATE TABLE transactionReports (
    transactionID TEXT PRIMARY KEY,
    reportID TEXT NOT NULL,
    ownerID INTEGER NOT NULL,
    -- The address of its receipt. The parts of an expense share one.
    receipt TEXT,
    category TEXT,
    tag TEXT
) WITHOUT ROWID;
CREATE INDEX transactionsOfReport ON transactionReports (reportID, ownerID);
CREATE INDEX transactionsOfReceipt ON transactionReports (receipt) WHERE receipt IS NOT NULL;
CREATE INDEX transactionsOfCategory ON transactionReports (category, reportID) WHERE category IS NOT NULL;
CREATE INDEX transactionsOfTag ON transactionReports (tag, reportID) WHERE tag IS NOT NULL;

-- Money that was sent, and what has become of it. What lies in a wallet is worked out from these.
CREATE TABLE transfers (
    transferID INTEGER PRIMARY KEY AUTOINCREMENT,
    -- None when somebody moves their own balance.
    reportID TEXT,
    payerID INTEGER NOT NULL,
    payeeID INTEGER NOT NULL,
    amount INTEGER NOT NULL,
    fee INTEGER NOT NULL DEFAULT 0,
    currency TEXT NOT NULL,
    isFromWallet INTEGER NOT NULL,
    isToWallet INTEGER NOT NULL,
    state TEXT NOT NULL,
    sent TEXT NOT NULL,
    due INTEGER NOT NULL,
    ended TEXT
);
CREATE INDEX transfersOfReport ON transfers (reportID);
CREATE INDEX transfersOfPayer ON transfers (payerID);
CREATE INDEX transfersOfPayee ON transfers (payeeID);
CREATE INDEX openTransfers ON transfers (state, due) WHERE ended IS NULL;

-- The public rooms that people without an account have opened.
CREATE TABLE reportVisitors (reportID TEXT NOT NULL, accountID INTEGER NOT NULL, PRIMARY KEY (reportID, accountID)) WITHOUT ROWID;

-- What each person was told, numbered, what they have lost, and the answers to requests that a client may repeat.
CREATE TABLE updates (
    accountID INTEGER NOT NULL,
    updateID INTEGER NOT NULL,
    korundData TEXT NOT NULL,
    PRIMARY KEY (accountID, updateID)
) WITHOUT ROWID;
CREATE TABLE removals (
    accountID INTEGER NOT NULL,
    key TEXT NOT NULL,
    -- Those that have gone from a record which is still there. None where all of it has gone.
    entries TEXT,
    PRIMARY KEY (accountID, key)
) WITHOUT ROWID;
CREATE TABLE answers (
    accountID INTEGER NOT NULL,
    command TEXT NOT NULL,
    identity TEXT NOT NULL,
    answer TEXT NOT NULL,
    answered INTEGER NOT NULL,
    PRIMARY KEY (accountID, command, identity)
) WITHOUT ROWID;
CREATE TABLE files (
    fileID TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    type TEXT NOT NULL,
    ownerID INTEGER NOT NULL,
    -- Whose readers may see it. None for what everybody may see, and for receipts: those go with their expenses.
    reportID TEXT,
    -- The message that the file was sent with.
    actionID TEXT,
    isReceipt INTEGER NOT NULL DEFAULT 0,
    content BLOB NOT NULL
);
`;
