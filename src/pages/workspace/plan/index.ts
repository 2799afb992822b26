export {PayAndDowngradePage} from './PayAndDowngradePage';
export {WorkspaceDowngradePage} from './WorkspaceDowngradePage';
export {WorkspaceOverviewPlanTypePage} from './WorkspaceOverviewPlanTypePage';
export {WorkspaceUpgradePage} from './WorkspaceUpgradePage';
