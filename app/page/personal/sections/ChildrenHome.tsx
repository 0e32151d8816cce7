/*
 * Lists the children of the signed-in parent as cards, or a hint to add one when there are none. A
 * press on a card hands the child to the page for editing. The bin asks for confirmation first,
 * then sends the deletion, and its callback lets the page drop the child from its list. The page
 * owns that list; the rows only read it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { deleteOwn, restOf } from '@/common/util/deleteOwn';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';

import type { PersonalAndChildInfo } from '../PersonalAndChildInfo';
import type { ChildInfo } from '../records';
import { childPicture, sexText } from '../rules';
import { cardStyles } from './cardStyles';

type Props = { parent: PersonalAndChildInfo; list: ChildInfo[] };

/** The parent's children. The last one can't be deleted. */
export function ChildrenHome({ parent, list }: Props) {
  return (
    <View style={styles.list}>
      {!list.length && (
        <View style={[cardStyles.person, styles.empty]}>
          <Text style={styles.hint}>添加孩子信息更容易获得学习服务哦~</Text>
        </View>
      )}
      {list.map((child) => (
        <ChildRow key={child.id} parent={parent} data={child} isOnly={list.length === 1} />
      ))}
    </View>
  );
}

/**
 * One child's card. `isOnly` comes from the length of the list at each render: with two children
 * both cards have a bin, with one left its card has none.
 */
class ChildRow extends Area<{ parent: PersonalAndChildInfo; data: ChildInfo; isOnly: boolean }> {
  /**
   * Kept in a field because `remove` and `restOf` in the render have to share the same object. Its
   * id is read once, which holds because the rows are keyed by the child's id.
   */
  private deletion = {
    path: '/personal/child',
    params: { id: this.props.data.id, action: 'del' },
    done: '该孩子信息删除成功',
  };

  /**
   * Nothing is sent from here: only the confirming button calls `remove`. The dialog isn't
   * dismissable, so the user has to pick one of the two buttons.
   */
  private onDelete = () =>
    alert(
      '',
      '确定删除孩子的信息吗？删除后将清除该孩子的相关记录',
      [
        { text: '取消', style: 'cancel' },
        { text: '确定', onPress: () => void this.remove() },
      ],
      { dismissable: false },
    );

  /**
   * The page drops the child in the callback, not at the press, so the list keeps it until
   * `deleteOwn` calls back.
   */
  private remove = () =>
    deleteOwn(this, this.deletion, () => this.props.parent.drop(this.props.data));

  override renderArea() {
    const { parent, data: child, isOnly } = this.props;
    return (
      <View style={[cardStyles.person, restOf(this.deletion)]}>
        <TouchableOpacity
          style={styles.child}
          accessibilityRole="button"
          accessibilityLabel={`编辑${child.name || '孩子'}`}
          onPress={() => parent.onPressEditChild(child)}
        >
          <CacheImage
            source={child.avatar ? { uri: child.avatar } : childPicture(child.sex)}
            style={cardStyles.avatar}
          />
          <View style={styles.texts}>
            <Text style={cardStyles.name} numberOfLines={1}>
              {child.name || '孩子'}
            </Text>
            <Text style={styles.about}>
              {sexText(child.sex)} {child.age}岁
            </Text>
          </View>
          <IconFont name="Edit" size={20} color={Variable.basalt_grey} />
        </TouchableOpacity>
        {!isOnly && (
          <TouchableOpacity
            style={styles.remove}
            accessibilityRole="button"
            accessibilityLabel={`删除${child.name || '孩子'}`}
            onPress={this.onDelete}
          >
            <IconFont name="DeleteHistory" size={20} color={Variable.basalt_grey} />
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

/**
 * The padding of `remove` widens the touch area to 20 + 2 * 12 = 44, and the negative margin takes
 * the same 12 back on the right, so the icon keeps its place at the edge.
 */
const styles = StyleSheet.create({
  list: { minHeight: 202, marginTop: 12, gap: 12 },
  empty: { justifyContent: 'center' },
  hint: { fontSize: Variable.font14, color: '#B7BAC0' },
  child: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 74 },
  texts: { flex: 1 },
  about: { marginTop: 4, fontSize: Variable.font12, color: Variable.basalt_grey },
  remove: { marginRight: -12, padding: 12 },
});
