import { runInNewContext } from 'node:vm';
import { toScriptValue } from './toScriptValue';

test('a value comes through a script as it was, and cannot end the script', () => {
  const facts = { name: '</script><!-- "Oats"\u2028', kcal: [380, null] };
  const written = toScriptValue(facts);
  expect(written).not.toContain('<');
  expect(runInNewContext(`(${written})`)).toEqual(facts);
});
