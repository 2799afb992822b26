/*
 * Draws the setting rows of a connected accounting system, with a row for card reconciliation put
 * in among them. The rows come from the system's definition; readConnectionMarks supplies the
 * marks that each row shows for the settings it covers. Until the connection has data, nothing is
 * drawn.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getRouteParamForConnection, isPolicyFeatureEnabled} from '@/libs/model/PolicyUtils';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {SettingRow} from '@/pages/frames/SettingRow';
import {readConnectionMarks} from '@/pages/guards/withPolicyConnections';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import type {AccountingSystem, SystemRow} from './types';

/** The settings of the connected system. They come with its first lists. */
export function SystemRows({policy, system}: {policy: Policy; system: AccountingSystem}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {id, workspaceAccountID = CONST.DEFAULT_NUMBER_ID} = policy;
    const {name, rows, upgrade} = system;
    // This setting is stored by the workspace's account id, not by the policy id that the routes
    // use.
    const [reconciliation] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.LEDGERRA_CARD_USE_CONTINUOUS_RECONCILIATION, workspaceAccountID));
    const {marks, data} = readConnectionMarks(policy, name);
    if (!data) {
        return null;
    }
    // Has the shape of the system's own rows, so it passes through the same filter and mapping. It
    // covers no settings of the connection, and a value not yet stored reads as off.
    const cardReconciliation: SystemRow = {
        text: 'workspace.connection.cardReconciliation',
        icon: 'CreditCard',
        getRoute: (policyID) => ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(policyID, getRouteParamForConnection(name) ?? ''),
        settings: [],
        getValue: () => translate(reconciliation?.value ? 'workspace.connection.on' : 'workspace.connection.off'),
        isShown: () => isPolicyFeatureEnabled(policy, CONST.POLICY.MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED),
    };
    // The extra row goes before the last one: A, B, C become A, B, card reconciliation, C. A row
    // without isShown is shown. With getValue, the value is the title and the row's name the
    // description; a null or undefined value reads as not configured, but an empty text would stay
    // empty. The text is also the key, so two rows of a system can't share one.
    return (
        <View style={styles.mt3}>
            {[...rows.slice(0, -1), cardReconciliation, ...rows.slice(-1)]
                .filter(({isShown}) => !isShown || isShown(policy))
                .map(({text, icon, getRoute, settings, getValue}) => (
                    <SettingRow
                        key={text}
                        {...marks(...(typeof settings === 'function' ? settings(policy) : settings))}
                        icon={icon}
                        iconStyles={styles.menuItemIconBelowPictures}
                        title={getValue ? (getValue(policy) ?? translate('workspace.connection.notConfigured')) : translate(text)}
                        description={getValue && translate(text)}
                        route={upgrade ? getRouteOnUpperPlan(policy, upgrade, getRoute(id)) : getRoute(id)}
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                    />
                ))}
        </View>
    );
}
