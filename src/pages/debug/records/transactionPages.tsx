import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {saveDebugViolation, setDebugData} from '@/libs/actions/Troubleshoot/debugRecords';
import {toMemberID} from '@/libs/base/toMemberID';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {TransactionViolation} from '@/types';
import {validateTransactionViolationJSON} from '../DebugUtils/validate';
import {CreateFromJSON} from './CreateFromJSON';
import {DebugDetails} from './DebugDetails';
import {DebugJSON} from './DebugJSON';
import {DebugTabNavigator} from './DebugTabNavigator';

const {TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const {DEBUG} = CONST;

const NO_VIOLATIONS: readonly TransactionViolation[] = [];

/** All that are stored: the user is shown fewer, and some of them folded into one. */
function useStoredViolations(transactionID: string): readonly TransactionViolation[] {
    const [violations = NO_VIOLATIONS] = useKorundWithSnapshot(memberKey(TRANSACTION_VIOLATIONS, toMemberID(transactionID)));
    return violations;
}

function DebugTransactionViolations({transactionID}: {transactionID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const violations = useStoredViolations(transactionID);
    return (
        <ScrollView style={styles.mv5}>
            <Button
                success
                large
                style={[styles.mh5, styles.mb5]}
                text={translate('common.create')}
                onPress={() => Navigation.navigate(ROUTES.DEBUG_TRANSACTION_VIOLATION_CREATE.getRoute(transactionID))}
            />
            {violations.map(({name, type}, index) => (
                <MenuItem
                    // biome-ignore lint/suspicious/noArrayIndexKey: its place is all that tells two violations of one kind apart
                    key={index}
                    shouldShowRightIcon
                    title={name}
                    description={type}
                    onPress={() => Navigation.navigate(ROUTES.DEBUG_TRANSACTION_VIOLATION.getRoute(transactionID, String(index)))}
                />
            ))}
        </ScrollView>
    );
}

export function DebugTransactionPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.TRANSACTION>}) {
    const {translate} = useLocalize();
    const {transactionID} = route.params;
    const key = memberKey(TRANSACTION, toMemberID(transactionID));
    const [transaction] = useKorundWithSnapshot(key);
    const policyID = useComputed(() => getReport(transaction?.reportID)?.policyID, [transaction?.reportID]);
    const remove = () => {
        Navigation.goBack();
        setDebugData(key, null);
    };
    const save = (record: object) => {
        setDebugData(key, record);
        Navigation.goBack();
    };
    return (
        <PanelPage testID="DebugTransactionPage" title={`${translate('debug.debug')} - ${translate('debug.transaction')}`} isAllowed={!!transaction}>
            {!!transaction && (
                <DebugTabNavigator
                    id={DEBUG.FORMS.TRANSACTION}
                    tabs={[
                        {
                            name: DEBUG.DETAILS,
                            content: <DebugDetails formType={DEBUG.FORMS.TRANSACTION} data={transaction} policyID={policyID} onSave={save} onDelete={remove} />,
                        },
                        {name: DEBUG.JSON, content: <DebugJSON data={transaction} />},
                        {name: DEBUG.TRANSACTION_VIOLATIONS, content: <DebugTransactionViolations transactionID={transactionID} />},
                    ]}
                />
            )}
        </PanelPage>
    );
}

export function DebugTransactionViolationPage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.TRANSACTION_VIOLATION>}) {
    const {translate} = useLocalize();
    const {transactionID, index} = route.params;
    const violation = useStoredViolations(transactionID)[Number(index)];
    const finish = (changed: object | undefined) => {
        Navigation.goBack();
        saveDebugViolation(transactionID, violation, changed as TransactionViolation | undefined);
    };
    return (
        <PanelPage
            testID="DebugTransactionViolationPage"
            title={`${translate('debug.debug')} - ${translate('debug.transactionViolation')}`}
            isAllowed={!!violation}
        >
            {!!violation && (
                <DebugTabNavigator
                    id={CONST.TAB.DEBUG_TAB_ID}
                    tabs={[
                        {
                            name: DEBUG.DETAILS,
                            content: (
                                <DebugDetails
                                    formType={DEBUG.FORMS.TRANSACTION_VIOLATION}
                                    data={violation}
                                    onSave={finish}
                                    onDelete={() => finish(undefined)}
                                />
                            ),
                        },
                        {name: DEBUG.JSON, content: <DebugJSON data={violation} />},
                    ]}
                />
            )}
        </PanelPage>
    );
}

const getInitialTransactionViolation = (): TransactionViolation => ({
    type: CONST.VIOLATION_TYPES.VIOLATION,
    name: CONST.VIOLATIONS.MISSING_CATEGORY,
    data: {isTransactionOlderThan7Days: false, errorIndexes: [], duplicates: []},
});

export function DebugTransactionViolationCreatePage({route}: {route: ScreenRoute<typeof SCREENS.DEBUG.TRANSACTION_VIOLATION_CREATE>}) {
    const {translate} = useLocalize();
    const {transactionID} = route.params;
    return (
        <CreateFromJSON
            testID="DebugTransactionViolationCreatePage"
            title={translate('debug.createTransactionViolation')}
            isAllowed={!!transactionID}
            getFirst={getInitialTransactionViolation}
            validate={validateTransactionViolationJSON}
            onSave={(violation) => {
                saveDebugViolation(transactionID, undefined, violation);
                Navigation.goBack(ROUTES.DEBUG_TRANSACTION_TAB_VIOLATIONS.getRoute(transactionID));
            }}
        />
    );
}
