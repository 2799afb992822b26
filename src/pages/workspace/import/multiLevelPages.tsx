import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    importMultiLevelTags,
    setImportedSpreadsheetIsFirstLineHeader,
    setImportedSpreadsheetIsGLAdjacent,
    setImportedSpreadsheetIsImportingIndependentMultiLevelTags,
} from '@/libs/actions/Policy/coding';
import {generateColumnNames} from '@/libs/model/SpreadsheetUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import type {WorkspacePageProps} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ImportSpreadsheetColumns} from './ImportSpreadsheetColumns';
import {useImportResult} from './useImportResult';

/** How the server has to read a file with several levels of tags. */
export function ImportMultiLevelTagsSettings({policy: {id}}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [spreadsheet, {status}] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {canBeMissing: true});
    useEffect(() => {
        setImportedSpreadsheetIsFirstLineHeader(true);
        setImportedSpreadsheetIsImportingIndependentMultiLevelTags(true);
        setImportedSpreadsheetIsGLAdjacent(false);
    }, []);
    if (!spreadsheet && status === 'loading') {
        return null;
    }
    return (
        <PanelPage
            testID="ImportMultiLevelTagsSettingsPage"
            title={translate('workspace.tagImport.settingsTitle')}
            backTo={ROUTES.WORKSPACE_TAGS_IMPORT.getRoute(id)}
            isAllowed={!!spreadsheet?.data}
            needsConnection
        >
            <ScrollView style={styles.flex1}>
                <SettingSwitch
                    title={translate('workspace.tagImport.containsHeader')}
                    subtitle={translate('workspace.tagImport.containsHeaderDescription')}
                    isActive={!!spreadsheet?.containsHeader}
                    onToggle={setImportedSpreadsheetIsFirstLineHeader}
                />
                <SettingSwitch
                    title={translate('workspace.tagImport.isIndependent')}
                    subtitle={translate('workspace.tagImport.isIndependentDescription')}
                    isActive={!!spreadsheet?.isImportingIndependentMultiLevelTags}
                    onToggle={setImportedSpreadsheetIsImportingIndependentMultiLevelTags}
                />
                <SettingSwitch
                    title={translate('workspace.tagImport.isGLAdjacent')}
                    subtitle={translate('workspace.tagImport.isGLAdjacentDescription')}
                    isActive={!!spreadsheet?.isGLAdjacent}
                    onToggle={setImportedSpreadsheetIsGLAdjacent}
                />
            </ScrollView>
            <FixedFooter addBottomSafeAreaPadding>
                <Button
                    success
                    large
                    text={translate('common.next')}
                    onPress={() => Navigation.navigate(ROUTES.WORKSPACE_TAGS_IMPORTED_MULTI_LEVEL.getRoute(id))}
                />
            </FixedFooter>
        </PanelPage>
    );
}

/** Shows the levels as they stand in the file, and sends it. */
export function ImportedMultiLevelTags({policy: {id}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const [spreadsheet, {status}] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {canBeMissing: true});
    const {isImporting, setIsImporting, resultDialog} = useImportResult(ROUTES.WORKSPACE_TAGS.getRoute(id));
    if (!spreadsheet && status === 'loading') {
        return null;
    }
    const data = spreadsheet?.data ?? [];
    return (
        <PanelPage
            testID="ImportedMultiLevelTagsPage"
            title={translate('workspace.tags.importTags')}
            backTo={ROUTES.WORKSPACE_MULTI_LEVEL_TAGS_IMPORT_SETTINGS.getRoute(id)}
            isAllowed={data.length > 0}
            shouldShowOfflineIndicatorInWideScreen
        >
            <ImportSpreadsheetColumns
                spreadsheetColumns={data}
                columnNames={generateColumnNames(data.length)}
                customHeaderText={translate('workspace.tags.importMultiLevelTagsSupportingText')}
                shouldShowColumnHeader={false}
                shouldShowDropdownMenu={false}
                learnMoreLink={CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}
                isButtonLoading={isImporting}
                importFunction={() => {
                    setIsImporting(true);
                    void importMultiLevelTags(id, spreadsheet);
                }}
            />
            {resultDialog}
        </PanelPage>
    );
}
