import {type ReactNode, useEffect, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {families} from './families';
import type {Example, Family} from './types';

/** A component of its own, so that an example may use hooks. */
function Shown({render}: Pick<Example, 'render'>): ReactNode {
    return render();
}

function ExampleCard({example}: {example: Example}) {
    const styles = useThemeStyles();
    const {windowWidth} = useWindowDimensions();
    return (
        <View testID={`Example-${example.name}`} style={[styles.gap2, {width: example.isWide || windowWidth < 700 ? '100%' : 380}]}>
            <Text style={styles.textMicroBoldSupporting}>{example.name}</Text>
            <View style={[styles.border, styles.p5, styles.br4]}>
                <Shown render={example.render} />
            </View>
        </View>
    );
}

function FamilyPage({family}: {family: Family}) {
    const styles = useThemeStyles();
    const {isOffline = false} = family;
    useEffect(() => {
        Korund.merge(KORUNDKEYS.NETWORK, {isOffline, networkStatus: isOffline ? CONST.NETWORK.NETWORK_STATUS.OFFLINE : CONST.NETWORK.NETWORK_STATUS.ONLINE});
    }, [isOffline]);

    return (
        <ScrollView tabIndex={0} role="region" aria-label={family.name} style={styles.appBG}>
            <View {...{dataSet: {ready: true}}} style={[styles.p5, styles.gap5]}>
                <Text style={styles.textHeadlineH1}>{family.name}</Text>
                <View style={[styles.flexRow, styles.flexWrap, styles.gap5]}>
                    {family.examples.map((example) => (
                        <ExampleCard key={example.name} example={example} />
                    ))}
                </View>
            </View>
        </ScrollView>
    );
}

/** The families, or the one that the address names: `?family=Buttons&theme=dark`. */
export function Gallery({familyName}: {familyName: string | null}) {
    const styles = useThemeStyles();
    const [family] = useState(() => families.find(({name}) => name === familyName));
    if (family) {
        return <FamilyPage family={family} />;
    }
    return (
        <View style={[styles.appBG, styles.p5, styles.gap4, styles.h100]}>
            <Text style={styles.textHeadlineH1}>Gallery</Text>
            {families.map(({name}) => (
                <View key={name} style={[styles.flexRow, styles.gap4]} {...{dataSet: {family: name}}}>
                    <TextLink href={`?family=${name}&theme=light`} onPress={() => location.assign(`?family=${name}&theme=light`)}>
                        {name}
                    </TextLink>
                    <TextLink href={`?family=${name}&theme=dark`} onPress={() => location.assign(`?family=${name}&theme=dark`)}>
                        dark
                    </TextLink>
                </View>
            ))}
        </View>
    );
}
