export {CategoryFlagAmountsOverPage} from './CategoryFlagAmountsOverPage';
export {CategorySettingsPage} from './CategorySettingsPage';
export {CategoryGLCodePage, CategoryPayrollCodePage} from './codePages';
export {CreateCategoryPage, EditCategoryPage} from './namePages';
export {CategoryApproverPage, CategoryDefaultTaxRatePage, CategoryDescriptionHintPage, CategoryRequireReceiptsOverPage} from './rulePages';
export {WorkspaceCategoriesPage} from './WorkspaceCategoriesPage';
export {WorkspaceCategoriesSettingsPage} from './WorkspaceCategoriesSettingsPage';
