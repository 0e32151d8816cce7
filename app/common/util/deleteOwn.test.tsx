/*
 * Checks what a user sees while a deletion is under way and after each kind of answer. A small
 * list page loads its rows from a variable that stands for the service's data, and each row hands
 * one deletion to both deleteOwn and restOf. The request hangs on a promise that the test settles
 * itself, so a reload and a second tap can be tried before the answer comes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';

import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { rowKey } from '@/common/widgets/lists/rowKey';
import { Area } from '@/core/Area';
import { Base } from '@/core/Base';
import type { ResponseEnvelope } from '@/core/types';

import { deleteOwn, restOf } from './deleteOwn';

type Note = { id: number };

class NoteRow extends Area<{ data: Note; onDeleted: () => void }> {
  private deletion = {
    path: '/del',
    params: this.props.data,
    done: '删除成功',
    refused: '删除失败',
  };

  override renderArea() {
    return (
      <View testID="row" style={restOf(this.deletion)}>
        <Text onPress={() => deleteOwn(this, this.deletion, () => this.props.onDeleted())}>
          {this.props.data.id}
        </Text>
      </View>
    );
  }
}

let stored: Note[];

class Notes extends PagedPage<Note> {
  override async askPage() {
    // Copies, so a reload brings new objects: the row must be known again by path and params as
    // text, here /del{"id":1}.
    return { result: { error: 0 }, data: { list: stored.map((note) => ({ ...note })) } };
  }

  override renderPage() {
    return this.dataList?.map((note, place) => (
      <NoteRow
        key={rowKey(note, place)}
        parent={this}
        data={note}
        onDeleted={() => this.drop(note)}
      />
    ));
  }
}

const rows = () =>
  screen
    .queryAllByTestId('row')
    .map(({ textContent, style }) => textContent + (style.opacity ? ' rests' : ''));

// Errors 2000 and -1001 leave the outcome open, so both are tried with the note still there and
// with it gone.
test.each<[string, number, isGone: boolean, toasts: string[], left: string[]]>([
  ['is done', 0, true, ['删除成功'], ['2']],
  ['is refused', 2000, false, ['删除失败'], ['1', '2']],
  ['is refused, as it was deleted elsewhere', 2000, true, ['删除失败'], ['2']],
  ['isn’t answered, and wasn’t done', -1001, false, [], ['1', '2']],
  ['isn’t answered, but was done', -1001, true, [], ['2']],
])('a deletion %s', async (_, error, isGone, toasts, left) => {
  stored = [{ id: 1 }, { id: 2 }];
  const toast = jest.spyOn(Base.prototype, 'showMsg').mockReset();
  // Set as soon as submit's promise is built; calling it is the service's reply.
  let answer!: (reply: ResponseEnvelope) => void;
  const submit = jest
    .spyOn(Base.prototype, 'submit')
    .mockReset()
    .mockReturnValue(
      new Promise<ResponseEnvelope<never>>((resolve) => (answer = resolve as never)),
    );
  let page!: Notes;
  await act(async () => render(<Notes ref={(made) => void (page = made ?? page)} />));
  const tap = () => act(async () => fireEvent.click(screen.getByText('1')));

  await tap();
  expect(rows()).toEqual(['1 rests', '2']);
  await act(async () => page.renew());
  await tap();
  expect(rows()).toEqual(['1 rests', '2']);
  // The name still in the running set stops the second tap before submit.
  expect(submit).toHaveBeenCalledTimes(1);

  // Must come before the answer, because a non-zero error makes the page load the list again.
  if (isGone) stored = [{ id: 2 }];
  await act(async () => answer({ result: { error } }));
  expect(rows()).toEqual(left);
  expect(toast.mock.calls.flat()).toEqual(toasts);
});
