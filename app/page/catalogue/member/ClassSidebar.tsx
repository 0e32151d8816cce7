/*
 * Draws a column of classes in which the open ones are followed by their child classes. It keeps
 * no selection of its own: the hide flags in the classes property decide what is open and chosen,
 * and presses are passed up through the two callbacks. A press therefore changes nothing on screen
 * until the parent hands down changed flags and redraws.
 */
import { createRef, Fragment } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { SideClass } from './rules';

type Props = {
  /**
   * The hide flag has two meanings: on a class it folds the children away, on a child it means not
   * chosen, and the child is still drawn.
   */
  classes: SideClass[];
  /**
   * Called for open classes as well as closed ones; whether a press folds or unfolds is up to the
   * parent.
   */
  onPressClass: (category: SideClass) => void;
  /**
   * Gets the class along with the child, so the parent needn't search for the owner.
   */
  onPressChild: (category: SideClass, child: SideClass['child'][number]) => void;
};

/** The classes of course packs. One of them is open and shows the classes within it. */
export class ClassSidebar extends Area<Props> {
  private view = createRef<ScrollView>();

  /**
   * Jumps without animation, and does nothing while the list isn't mounted.
   */
  scrollToTop(): void {
    this.view.current?.scrollTo({ y: 0, animated: false });
  }

  override renderArea() {
    return (
      <ScrollView ref={this.view} style={styles.sidebar} showsVerticalScrollIndicator={false}>
        {this.props.classes.map((category) => (
          <Fragment key={category.id}>
            <TouchableOpacity
              style={[styles.row, category.hide && styles.closed]}
              activeOpacity={0.8}
              accessibilityRole="button"
              aria-expanded={!category.hide}
              onPress={() => this.props.onPressClass(category)}
            >
              <Text style={[styles.name, !category.hide && styles.openName]} numberOfLines={2}>
                {category.name}
              </Text>
            </TouchableOpacity>
            {!category.hide && category.child.map((child) => this.renderChild(category, child))}
          </Fragment>
        ))}
      </ScrollView>
    );
  }

  /**
   * Called for children of open classes only. The marker is drawn for unchosen children too,
   * without a colour, so its 4 points of width stay taken and the name doesn't shift when the
   * choice moves.
   */
  private renderChild(category: SideClass, child: SideClass['child'][number]) {
    return (
      <TouchableOpacity
        key={child.id}
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={!child.hide}
        onPress={() => this.props.onPressChild(category, child)}
      >
        <View style={[styles.marker, !child.hide && styles.chosenMarker]} />
        <Text style={[styles.childName, !child.hide && styles.chosenName]} numberOfLines={2}>
          {child.name}
        </Text>
      </TouchableOpacity>
    );
  }
}

/**
 * The column takes 26 percent of the width, 97.5 points at a width of 375, and neither grows nor
 * shrinks beside its neighbour.
 */
const styles = StyleSheet.create({
  sidebar: {
    flexGrow: 0,
    flexShrink: 0,
    width: Variable.wWdith * 0.26,
    backgroundColor: '#F0F2F4',
  },
  row: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 6,
    backgroundColor: Variable.white,
  },
  closed: { backgroundColor: '#F0F2F4' },
  name: {
    flex: 1,
    marginLeft: 12,
    fontSize: Variable.font14,
    lineHeight: 19,
    color: Variable.black_five,
  },
  openName: { fontSize: Variable.font15, fontWeight: 'bold' },
  marker: { width: 4, height: 12, borderTopRightRadius: 2, borderBottomRightRadius: 2 },
  chosenMarker: { backgroundColor: Variable.light_oragge },
  childName: {
    flex: 1,
    marginLeft: 8,
    fontSize: Variable.font13,
    lineHeight: 18,
    color: Variable.dark_grey,
  },
  chosenName: { fontWeight: 'bold', color: Variable.light_oragge },
});
