export {changeOwner} from './changeOwner';
export {common} from './common';
export {duplicateWorkspace} from './duplicateWorkspace';
export {editor} from './editor';
export {emptyWorkspace} from './emptyWorkspace';
export {moreFeatures} from './moreFeatures';
export {newTexts as new} from './new';
export {shareNote} from './shareNote';
export {workspaceList} from './workspaceList';
