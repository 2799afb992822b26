/*
 * Lists the accounting systems a workspace can pick, one row per system, with a button that starts
 * its set-up. The rows follow the order of SYSTEMS, minus the one the caller already shows, and
 * take title and icon from getAccountingIntegrationData. Two things pass through the accounting
 * context: each button's view is registered there under the system's name, and a press hands a
 * request to startIntegrationFlow. A flow that opens a popover can so find the button it belongs
 * to.
 */
import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {View, type ViewInstance} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {StyleVariables} from '@/styles';
import type {ConnectionName, Policy} from '@/types';
import {useAccountingContext} from './AccountingContext';
import {getAccountingIntegrationData} from './getAccountingIntegrationData';
import {SYSTEMS} from './systems';

/** Tells the set-up flow of a system where its button is. */
function Anchor({name, children}: {name: ConnectionName; children: ReactNode}) {
    const {popoverAnchorRefs} = useAccountingContext();
    const view = useRef<ViewInstance>(null);
    // Stores the ref object and not the view itself, so whoever reads the entry later gets the
    // view mounted at that moment. As a layout effect it runs before the ordinary effects of the
    // same commit, which may already look for the anchor.
    useLayoutEffect(() => {
        const anchors = popoverAnchorRefs?.current;
        if (anchors) {
            anchors[name] = view;
        }
    }, [popoverAnchorRefs, name]);
    return (
        <View ref={view} collapsable={false}>
            {children}
        </View>
    );
}

type OfferedSystemsProps = {
    policy: Policy;
    /** The system that is shown above, and not offered again. */
    shownSystem?: ConnectionName;
    /** Has to go before another one can be connected. */
    connectedSystem?: ConnectionName;
};

/** The systems that a workspace could have, each with its button. */
export function OfferedSystems({policy, shownSystem, connectedSystem}: OfferedSystemsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {startIntegrationFlow} = useAccountingContext();
    // Without shownSystem the filter keeps the whole list, since no name equals undefined.
    return SYSTEMS.filter(({name}) => name !== shownSystem).map(({name}) => {
        // A system without data gets no row.
        const data = getAccountingIntegrationData({name}, policy.id, translate);
        // With 'xero' connected, the row of 'netsuite' asks for {name: 'netsuite',
        // integrationToDisconnect: 'xero', shouldDisconnectIntegrationBeforeConnecting: true};
        // with nothing connected it asks for {name: 'netsuite'} alone.
        const request = connectedSystem ? {name, integrationToDisconnect: connectedSystem, shouldDisconnectIntegrationBeforeConnecting: true} : {name};
        return (
            data && (
                <MenuItem
                    key={name}
                    title={data.title}
                    numberOfLinesTitle={2}
                    icon={data.icon}
                    displayInDefaultIconColor
                    iconWidth={StyleVariables.avatarSizeNormal}
                    iconHeight={StyleVariables.avatarSizeNormal}
                    additionalIconStyles={styles.integrationIcon}
                    interactive={false}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                    shouldShowRightComponent
                    rightComponent={
                        <Anchor name={name}>
                            <Button
                                small
                                text={translate('workspace.accounting.setup')}
                                accessibilityLabel={translate('workspace.accounting.connectTitle', {connectionName: name})}
                                isDisabled={isOffline}
                                onPress={() => startIntegrationFlow(request)}
                            />
                        </Anchor>
                    }
                />
            )
        );
    });
}
