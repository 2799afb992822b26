/*
 * Shows feature switches and the choices of a form as two examples. Feature, Type and Unit each
 * wrap one component and keep its value in state, so the examples respond when used. Nothing is
 * shared between them: each instance starts from its own props or default.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {ToggleSettingOptionRow, type ToggleSettingOptionRowProps} from '@/components/kit/menus/ToggleSettingOptionRow';
import {UnitSelector} from '@/pages/workspace/rates/UnitSelector';
import {TypeSelector} from '@/pages/workspace/reportFields/TypeSelector';
import type {DistanceUnit} from '@/types';
import type {Family} from '../../types';

/**
 * Takes isActive out of the props under another name, since it is just the starting value; the
 * state supplies the current one. Title, badge, lock and errors pass through in the rest.
 */
function Feature({isActive: startsOn, ...props}: Omit<ToggleSettingOptionRowProps, 'onToggle' | 'picture'>) {
    const [isActive, setIsActive] = useState(startsOn);
    return <ToggleSettingOptionRow {...props} picture={<Icon src="Car" width={48} height={48} />} isActive={isActive} onToggle={setIsActive} />;
}

function Type(props: {value?: string; errorText?: string}) {
    // Starts as undefined when no value is given, which is the "none yet" case.
    const [value, setValue] = useState(props.value);
    // The value from state follows the spread and so replaces the one in props. errorText passes
    // through unchanged, so the message is still handed on after a type has been chosen.
    return (
        <TypeSelector
            {...props}
            value={value}
            label="Type"
            rightLabel="Required"
            subtitle="Choose what type of report field to use."
            onInputChange={setValue}
        />
    );
}

function Unit() {
    // Starts with miles; the type argument lets the state hold the other units too, where the
    // literal alone would be inferred as a plain string.
    const [unit, setUnit] = useState<DistanceUnit>('mi');
    return <UnitSelector label="Unit" defaultValue={unit} setNewUnit={setUnit} />;
}

export const fieldsAndRates: Family = {
    name: 'FieldsAndRates',
    examples: [
        {
            name: 'Features: on, of another plan, locked, refused',
            // In the order of the name: on, with a plan badge, with a lock, with an error. The
            // locked one still gets a working onToggle from Feature.
            render: () => (
                <View>
                    <Feature title="Distance rates" subtitle="Set what is paid for each mile or kilometer." isActive />
                    <Feature title="Per diem" subtitle="Pay a fixed amount for each day of a trip." badge="Vorrant plan" isActive={false} />
                    <Feature title="Accounting" subtitle="Keep your accounting system up to date." isActive showLockIcon />
                    <Feature title="Invoices" isActive={false} errors={{1: 'Noor has left the workspace.'}} />
                </View>
            ),
        },
        {
            name: 'Choices in a form: none yet, chosen, missing',
            render: () => (
                <View>
                    <Type />
                    <Type value="list" />
                    <Type errorText="Please choose a report field type" />
                    <Unit />
                </View>
            ),
        },
    ],
};
