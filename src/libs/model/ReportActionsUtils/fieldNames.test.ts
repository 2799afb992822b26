import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {nameField} from './texts/fieldNames';

test('the log names fields in the language of the reader, and leaves those that it does not know', async () => {
    await IntlStore.load('en');
    expect(['category', 'GL Code', 'defaultCategory', 'somethingNew'].map(nameField)).toEqual(['category', 'GL code', 'default category', 'somethingNew']);
    await IntlStore.load('es');
    expect(nameField('tag')).toBe(translateLocal('common.tag').toLowerCase());
    await IntlStore.load('de');
    expect([nameField('tag'), nameField('somethingNew')]).toEqual([translateLocal('common.tag'), 'somethingNew']);
});
