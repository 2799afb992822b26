import {CONST} from '@/CONST';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {CATEGORIES, TAGS} from './codingKinds';
import {ImportCategories, ImportMembers, ImportPerDiem, ImportTags} from './entryPages';
import {ImportedMembersConfirmation} from './ImportedMembersConfirmation';
import {ImportedSheetPage} from './ImportedSheetPage';
import {ImportTagsChoice} from './ImportTagsChoicePage';
import {MEMBERS} from './membersKind';
import {ImportedMultiLevelTags, ImportMultiLevelTagsSettings} from './multiLevelPages';
import {PER_DIEM} from './perDiemKind';

const FOR_ADMINS = {access: [CONST.POLICY.ACCESS_VARIANTS.ADMIN], deniedSubtitleKey: 'workspace.common.notAuthorized'} as const;

export const ImportCategoriesPage = withWorkspace(ImportCategories, FOR_ADMINS);
export const ImportedCategoriesPage = withWorkspace((page: WorkspacePageProps) => <ImportedSheetPage {...page} kind={CATEGORIES} />, FOR_ADMINS);

export const ImportTagsChoicePage = withWorkspace(ImportTagsChoice, FOR_ADMINS);
export const ImportTagsPage = withWorkspace(ImportTags, FOR_ADMINS);
export const ImportedTagsPage = withWorkspace((page: WorkspacePageProps) => <ImportedSheetPage {...page} kind={TAGS} />, FOR_ADMINS);
export const ImportMultiLevelTagsSettingsPage = withWorkspace(ImportMultiLevelTagsSettings, FOR_ADMINS);
export const ImportedMultiLevelTagsPage = withWorkspace(ImportedMultiLevelTags, FOR_ADMINS);

export const ImportPerDiemPage = withWorkspace(ImportPerDiem, FOR_ADMINS);
export const ImportedPerDiemPage = withWorkspace((page: WorkspacePageProps) => <ImportedSheetPage {...page} kind={PER_DIEM} />, FOR_ADMINS);

export const ImportMembersPage = withWorkspace(ImportMembers, FOR_ADMINS);
export const ImportedMembersPage = withWorkspace((page: WorkspacePageProps) => <ImportedSheetPage {...page} kind={MEMBERS} />, FOR_ADMINS);
export const ImportedMembersConfirmationPage = withWorkspace(ImportedMembersConfirmation, FOR_ADMINS);
