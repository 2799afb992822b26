import {accounting} from './accounting';
import {card} from './card';
import {categories} from './categories';
import {changeOwner} from './changeOwner';
import {duplicateWorkspace} from './duplicateWorkspace';
import {emptyWorkspace} from './emptyWorkspace';
import {intacct} from './intacct';
import {newTexts} from './new';
import {people} from './people';
import {planTypePage} from './planTypePage';
import {qbd} from './qbd';
import {qbo} from './qbo';
import {reportFields} from './reportFields';
import {sageIntacct} from './sageIntacct';
import {taxes} from './taxes';
import {upgrade} from './upgrade';
import {workspaceList} from './workspaceList';

export const workspace = {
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
