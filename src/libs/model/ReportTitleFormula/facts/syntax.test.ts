import {applyFunction, extract, hasCircularReferences, parse} from './syntax';

test.each<[string, string[]]>([
    ['Trip {report:id} of {User:email|frontpart}', ['freetext Trip ', 'report {report:id}', 'freetext  of ', 'user {User:email|frontpart}']],
    ['{field:a{b}}{colour}{ }', ['field {field:a{b}}', 'freetext {colour}', 'freetext { }']],
    // The escaped copy comes first, and is not taken for the group.
    ['\\{report:id} {report:id}', ['freetext \\{report:id} ', 'report {report:id}']],
    ['}{report:id', ['freetext }{report:id']],
    ['{{{report:id}', ['freetext {{{report:id}']],
    ['a\\', ['freetext a\\']],
    ['   ', []],
])('%j falls into its parts', (formula, parts) => {
    expect(parse(formula).map(({type, definition}) => `${type} ${definition}`)).toEqual(parts);
});

test('a part has a path and functions, and only its ends are trimmed', () => {
    expect(parse('{ report:submit: from|substr:1|domain }')[0]).toMatchObject({fieldPath: ['submit', ' from'], functions: ['substr:1', 'domain']});
    expect(extract('a[b[c]]d[e]', '[', ']')).toEqual(['[b[c]]', '[e]']);
});

test.each([
    ['abcdef', 'substr:2', 'cdef'],
    ['abcdef', 'SUBSTR:1:3', 'bcd'],
    ['abcdef', 'substr:5:-2', 'de'],
    ['abcdef', 'substr:2:x', 'ab'],
    ['abcdef', 'substr:9', ''],
    [' jane doe@acme.example ', 'frontpart', 'jane doe'],
    ['New York trip', 'frontPart', 'New'],
    ['jane@acme.example', 'domain', 'acme.example'],
    ['jane', 'domain', ''],
    ['jane', 'shout', 'jane'],
])('%j|%s is %j', (value, functionText, result) => {
    expect(applyFunction(value, functionText)).toBe(result);
});

test.each<[string, string, Record<string, string>, boolean]>([
    ['itself', '{field: A}', {B: ''}, true],
    ['itself through two others', '{field:B}', {B: 'x {field:C}', C: '{field:A}'}, true],
    ['a loop of others', '{field:B}', {B: '{field:C}', C: '{field:B}'}, true],
    ['one field by two ways', '{field:B}{field:C}', {B: '{field:D}', C: '{field:D}', D: 'x'}, false],
    ['its name in another case, and an unknown field', '{field:a}{field:Z}', {B: ''}, false],
])('a field that refers to %s', (_, formula, fields, isCircular) => {
    const fieldList = Object.fromEntries(Object.entries(fields).map(([name, defaultValue]) => [name, {name, defaultValue}]));
    expect(hasCircularReferences(formula, 'A', fieldList)).toBe(isCircular);
});

test('fields that each refer to the next one twice are not walked a billion times', () => {
    const fields = Array.from({length: 40}, (_, index) => [index, {name: `F${index}`, defaultValue: `{field:F${index + 1}}{field:F${index + 1}}`}]);
    expect(hasCircularReferences('{field:F0}', 'A', Object.fromEntries(fields))).toBe(false);
});
