import {format, isValid, parse} from 'date-fns';
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {CalendarPicker} from '@/components/kit/pickers/CalendarPicker';
import {TimePicker} from '@/components/kit/pickers/TimePicker';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {extractDate} from '@/libs/text/DateUtils';

const {FNS_DB_FORMAT_STRING, FNS_FORMAT_STRING} = CONST.DATE;
/** A day, and the time as its picker gives it. */
const PICKED_FORMAT = `${FNS_FORMAT_STRING} hh:mm:ss.SSS a`;

type DateTimeSelectorProps = {
    label: string;
    value?: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

function DateTimePanel({value, onChoose}: {value: string; onChoose: (value: string) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [day, setDay] = useState(extractDate(value) || format(new Date(), FNS_FORMAT_STRING));
    const choose = (time: string) => {
        const moment = parse(`${day} ${time}`, PICKED_FORMAT, new Date());
        if (isValid(moment)) {
            onChoose(format(moment, FNS_DB_FORMAT_STRING));
        }
    };
    return (
        <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5]}>
            <Text style={styles.textHeadline}>{translate('debug.date')}</Text>
            <CalendarPicker value={day} onSelected={setDay} />
            <Text style={styles.textHeadline}>{translate('debug.time')}</Text>
            <TimePicker showFullFormat defaultValue={value} onSubmit={choose} shouldValidate={false} />
        </ScrollView>
    );
}

/** A field for a moment, to the millisecond. */
export function DateTimeSelector({label, value = '', errorText, onInputChange, ref}: DateTimeSelectorProps) {
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    const choose = (moment: string) => {
        onInputChange?.(moment);
        close();
    };
    return (
        <>
            <MenuItemWithTopDescription
                ref={ref}
                shouldShowRightIcon
                title={value}
                description={label}
                errorText={errorText}
                brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                onPress={() => setIsVisible(true)}
            />
            <PanelModal testID="DateTimeSelector" title={label} isVisible={isVisible} onClose={close}>
                <DateTimePanel value={value} onChoose={choose} />
            </PanelModal>
        </>
    );
}
