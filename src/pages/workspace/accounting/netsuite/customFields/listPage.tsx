/*
 * Lists the imported custom segments or custom lists of a workspace, depending on the kind named
 * in the address. Each row leads to the page of its entry by position, and the footer button
 * starts the adding flow that belongs to the kind. With no entries, an empty state takes the place
 * of the rows, with the same help text centred.
 */
import type {TextStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {type CustomFieldKind, listCustomFields} from '@/libs/actions/connections/netsuiteCustomFields';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';
import {connectionPage} from '../../kinds';
import {getImportRoute, NETSUITE} from '../parts';
import {findKind, getEntryRoute, nameEntryOf, type OfKind} from './entries';

const {CUSTOM_LISTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * The alignment is optional: the empty state centres the text, and above the rows it keeps its
 * default.
 */
type HelpLinkProps = {importCustomField: CustomFieldKind; translate: Translate; alignmentStyle?: TextStyle};

/**
 * The link comes first and the plain help text follows it in the same paragraph. The alignment is
 * given to both, so that they match.
 */
function HelpLinkComponent({importCustomField: kind, translate, alignmentStyle}: HelpLinkProps) {
    const styles = useThemeStyles();
    const texts = `workspace.netsuite.import.importCustomFields.${kind}` as const;
    return (
        <Text style={[styles.textSupportingNormal, styles.ph5, styles.pv3, alignmentStyle]}>
            <TextLink style={[styles.link, alignmentStyle]} href={translate(`${texts}.helpLink`)}>
                {translate(`${texts}.helpLinkText`)}
            </TextLink>
            {translate(`${texts}.helpText`)}
        </Text>
    );
}

/** The custom segments and records, or the custom lists, that come into the workspace. */
export const NetSuiteImportCustomFieldPage = connectionPage<typeof NETSUITE, OfKind>(NETSUITE, ({page}) => {
    const {config, marks, params, policyID, translate} = page;
    const styles = useThemeStyles();
    // An unknown name falls back to lists, so that the texts and routes below have a valid kind to
    // work with. Access is judged separately, on the raw name, so the fallback does not open the
    // page.
    const kind = findKind(params.importCustomField) ?? CUSTOM_LISTS;
    const texts = `workspace.netsuite.import.importCustomFields.${kind}` as const;
    // The index in this array is what the entry routes carry, so filtering or sorting it before
    // the rows are drawn would make them open the wrong entry.
    const entries = listCustomFields(config, kind);
    // Only the route object is chosen here; the policy ID is filled in when the button is pressed.
    const addRoute =
        kind === CUSTOM_LISTS ? ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_LIST_ADD : ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_SEGMENT_ADD;
    // The footer stands outside the choice between empty state and rows, so the add button is
    // there in both cases.
    return (
        <PanelPage
            testID="NetSuiteImportCustomFieldPage"
            title={translate(`${texts}.title`)}
            isAllowed={!!findKind(params.importCustomField)}
            backTo={getImportRoute(page)}
        >
            {entries.length === 0 ? (
                <EmptyPage title={translate(`${texts}.emptyTitle`)} subtitle={translate(`${texts}.emptySubtitle`)}>
                    <HelpLinkComponent importCustomField={kind} translate={translate} alignmentStyle={styles.textAlignCenter} />
                </EmptyPage>
            ) : (
                <ScrollView style={styles.flex1}>
                    <HelpLinkComponent importCustomField={kind} translate={translate} />
                    {entries.map(({entry, key}, position) => {
                        // Marks are looked up by the entry's own key, so a pending change or error
                        // shows on its row alone. A row whose deletion is pending stays visible
                        // but leads nowhere.
                        const entryMarks = marks(key);
                        return (
                            <SettingRow
                                // Two entries can have the same ID.
                                key={`${entry.internalID}-${key}`}
                                {...entryMarks}
                                description={translate(`${texts}.recordTitle`)}
                                title={nameEntryOf(entry)}
                                route={entryMarks.pendingAction !== DELETE && getEntryRoute(policyID, kind, position)}
                            />
                        );
                    })}
                </ScrollView>
            )}
            <FixedFooter style={styles.pt3}>
                <Button success large text={translate(`${texts}.addText`)} onPress={() => Navigation.navigate(addRoute.getRoute(policyID))} />
            </FixedFooter>
        </PanelPage>
    );
});
