import {accounting} from './accounting';
import {card} from './card';
import {categories} from './categories';
import {changeOwner} from './changeOwner';
import {common} from './common';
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
import {people} from './people';
import {planTypePage} from './planTypePage';
import {qbd} from './qbd';
import {qbo} from './qbo';
import {receiptPartners} from './receiptPartners';
import {reportFields} from './reportFields';
import {rules} from './rules';
import {sageIntacct} from './sageIntacct';
import {tags} from './tags';
import {taxes} from './taxes';
import {upgrade} from './upgrade';
import {workspaceList} from './workspaceList';

export const workspace = {
    tags,
    rules,
    receiptPartners,
    netsuite,
    moreFeatures,
    ledgerraCard,
    invoices,
    inviteMessage,
    invite,
    exportAgainModal,
    editor,
    downgrade,
    distanceRates,
    companyCards,
    common,
    accounting,
    card,
    categories,
    changeOwner,
    duplicateWorkspace,
    emptyWorkspace,
    intacct,
    new: newTexts,
    people,
    planTypePage,
    qbd,
    qbo,
    reportFields,
    sageIntacct,
    taxes,
    upgrade,
    workspaceList,
};
