import { Image } from 'expo-image';
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { HomeTab } from '../records';

type Props = {
  tabNames: HomeTab[];
  /** Given by the tab view: the shown tab, and the way to another one. */
  activeTab: number;
  goToPage: (index: number) => void;
};

/** The names of Home's top tabs, some with a picture or as a picture only. */
export class HomeTabBar extends Area<Props> {
  private bar = createRef<ScrollView>();
  /** Where each tab begins. */
  private starts: number[] = [];

  /** Brings the name of the page that the user swiped to into view, together with the one before it. */
  override componentDidUpdate({ activeTab }: Props) {
    if (activeTab === this.props.activeTab) return;
    this.bar.current?.scrollTo({ x: (this.starts[this.props.activeTab - 1] ?? 0) - MARGIN });
  }

  override renderArea() {
    return (
      <View style={styles.bar}>
        <ScrollView
          ref={this.bar}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
          accessibilityRole="tablist"
        >
          {this.props.tabNames.map((tab, index) => this.renderTab(tab, index))}
        </ScrollView>
      </View>
    );
  }

  private renderTab({ name, redirect, icon }: HomeTab, index: number) {
    const isActive = index === this.props.activeTab;
    const size = isActive ? 28 : 24;
    return (
      <TouchableOpacity
        key={redirect}
        style={styles.tab}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={isActive}
        onLayout={({ nativeEvent }) => void (this.starts[index] = nativeEvent.layout.x)}
        onPress={() => this.props.goToPage(index)}
      >
        {icon ? (
          <Image
            source={icon}
            style={name ? { width: size, height: size, marginRight: 4 } : styles.picture}
            contentFit="contain"
          />
        ) : null}
        {name ? <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text> : null}
      </TouchableOpacity>
    );
  }
}

const MARGIN = 12;

const styles = StyleSheet.create({
  bar: { height: 42, backgroundColor: Variable.white },
  tabs: { paddingHorizontal: MARGIN, gap: 16 },
  tab: { height: 42, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 60, height: 24 },
  name: { fontSize: Variable.font16, color: Variable.dark_grey },
  activeName: { fontSize: Variable.font22, fontWeight: 'bold', color: Variable.black_five },
});
