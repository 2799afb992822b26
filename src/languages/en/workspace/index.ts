/*
 * Gathers the English workspace texts of the individual modules into one object. Each imported
 * group becomes a property, and the property names form the path by which a text is reached, for
 * example workspace.editor.nameIsRequiredError. Renaming a property here therefore breaks lookups
 * even if the module behind it stays the same.
 */
import {accounting} from './accounting';
import {bankAccount} from './bankAccount';
import {card} from './card';
import {categories} from './categories';
import {changeOwner} from './changeOwner';
import {common, nameConnection} from './common';
import {companyCards} from './companyCards';
import {distanceRates} from './distanceRates';
import {downgrade} from './downgrade';
import {duplicateWorkspace} from './duplicateWorkspace';
import {editor} from './editor';
import {emptyWorkspace} from './emptyWorkspace';
import {exportAgainModal} from './exportAgainModal';
import {intacct} from './intacct';
import {invite} from './invite';
import {inviteMessage} from './inviteMessage';
import {invoices} from './invoices';
import {ledgerraCard} from './ledgerraCard';
import {moreFeatures} from './moreFeatures';
import {netsuite} from './netsuite';
import {newTexts} from './new';
import {payAndDowngrade} from './payAndDowngrade';
import {people} from './people';
import {perDiem} from './perDiem';
import {planTypePage} from './planTypePage';
import {qbd} from './qbd';
import {qbo} from './qbo';
import {receiptPartners} from './receiptPartners';
import {reportFields} from './reportFields';
import {reports} from './reports';
import {rules} from './rules';
import {sageIntacct} from './sageIntacct';
import {shareNote} from './shareNote';
import {tags} from './tags';
import {taxes} from './taxes';
import {upgrade} from './upgrade';
import {workspaceList} from './workspaceList';
import {xero} from './xero';

/**
 * The shorthand entries take their key from the import's name. The exception is new, a reserved
 * word that cannot name a variable but may name a property, hence the import as newTexts. A new
 * group needs both an import above and an entry here, since importing alone does not make it
 * reachable.
 */
export const workspace = {
    accounting,
    bankAccount,
    card,
    categories,
    changeOwner,
    common,
    companyCards,
    distanceRates,
    downgrade,
    duplicateWorkspace,
    editor,
    emptyWorkspace,
    // The only text written out in this object. It passes connectionName through nameConnection
    // before inserting it, so callers hand over the connection's own name and not a text prepared
    // for display.
    existingConnectionsDescription: ({connectionName}: {connectionName: string}) =>
        `Since you've connected to ${nameConnection(connectionName)} before, you can choose to reuse an existing connection or create a new one.`,
    exportAgainModal,
    intacct,
    invite,
    inviteMessage,
    invoices,
    ledgerraCard,
    moreFeatures,
    netsuite,
    new: newTexts,
    payAndDowngrade,
    people,
    perDiem,
    planTypePage,
    qbd,
    qbo,
    receiptPartners,
    reportFields,
    reports,
    rules,
    sageIntacct,
    shareNote,
    tags,
    taxes,
    upgrade,
    workspaceList,
    xero,
};
