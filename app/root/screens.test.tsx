/*
 * Replaces entries of RouteTable with promises that fail, succeed or never settle, to drive the
 * component from lazyScreen through its states. Loaded classes stay in a map shared by the tests,
 * so each test takes a route of its own.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';

import { RouteTable } from './routeTable';
import { lazyScreen } from './screens';

test('a screen that can’t be loaded or drawn can be tried again', async () => {
  // React reports an error caught by a boundary through console.error; the mock keeps it quiet and
  // later proves that drawing failed.
  const report = jest.spyOn(console, 'error').mockReturnValue();
  let isBroken = true;
  function Search() {
    if (isBroken) throw new Error('a record without its fields');
    return <Text>found</Text>;
  }
  jest
    .spyOn(RouteTable, 'Search')
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(Search as never);

  const Screen = lazyScreen('Search');
  render(<Screen route={{ name: 'Search' }} navigation={{ goBack() {}, setOptions() {} }} />);
  fireEvent.click(await screen.findByText('点击重新加载')); // loaded, but doesn't draw
  await screen.findByText('点击重新加载');
  expect(report).toHaveBeenCalled();
  isBroken = false;
  fireEvent.click(screen.getByText('点击重新加载'));
  await screen.findByText('found');
});

test('a screen that is long in coming shows that it loads', async () => {
  // This promise never settles, so the text must come from the 200 ms timer, well within
  // findByText's default second.
  jest.spyOn(RouteTable, 'VipHome').mockReturnValue(new Promise(() => undefined));
  const Screen = lazyScreen('VipHome');
  render(<Screen route={{ name: 'VipHome' }} navigation={{ goBack() {}, setOptions() {} }} />);
  await screen.findByText('加载中...');
});
