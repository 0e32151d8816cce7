/*
 * Draws a list of two rows inside `PhoneApp`, waits for both and for the closing line, and expects
 * `close` to return an empty array.
 */
import { Text } from 'react-native';

import { PhoneApp } from '../../../../tools/jest/PhoneApp';
import { List, type ListRow } from './List';

class Rows extends List<string> {
  override getData = () => ['锦囊', '小知识'];

  override renderRow = ({ item }: ListRow<string>) => <Text>{item}</Text>;
}

test('a phone draws the rows and the end', async () => {
  const app = new PhoneApp(Rows);
  await app.sees('锦囊');
  await app.sees('小知识');
  await app.sees('~~我是有底线的~~');
  expect(app.close()).toEqual([]);
});
