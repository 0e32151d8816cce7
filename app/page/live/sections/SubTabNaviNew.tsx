import { createRef } from 'react';
import {
  ActivityIndicator,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';

import type { LiveKind } from '../records';

type Kinds = { list?: LiveKind[] | null };

/** The list has its first rows by then. */
const FIRST_DRAWING_MS = 1000;

/** The kinds of lectures. A tap leads the list to its kind, and the list tells which one it has reached. */
export class SubTabNaviNew extends Page<object, Kinds> {
  private chosen?: number;
  private column = createRef<ScrollView>();

  override loadRemoteData() {
    return { req: this.query<Kinds>('/live/v1/kinds'), callback: this.updateData };
  }

  protected override didMount() {
    this.listenDevice('TabScrollToTop', () =>
      this.column.current?.scrollTo({ y: 0, animated: false }),
    );
    // Two lecture lists may be open, one in the member tab and one above it.
    this.listenDevice(
      'ChangeHeadeStatus',
      (kind) => this.isOnTop() && this._parentShowOrHide(kind, false),
    );
  }

  private updateData = () => {
    const [first] = this.data?.list ?? [];
    if (!first) return;
    this.chosen = first.id;
    emit('ActivityKindId', first.id);
    const timer = setTimeout(this.sendKinds, FIRST_DRAWING_MS);
    this.whenLeaving(() => clearTimeout(timer));
  };

  private sendKinds = () => emit('SendTabListData', { data: this.data });

  private _parentShowOrHide(kind: LiveKind, isTap: boolean) {
    if (kind.id === this.chosen) return;
    Analytics.track('click_live_tab_name', { lecture_list_tab_name: kind.name });
    this.chosen = kind.id;
    if (isTap) emit('ActivityKindId', kind.id);
    this._refresh();
    this.sendKinds();
  }

  override renderPage() {
    return (
      <ScrollView ref={this.column} showsVerticalScrollIndicator={false}>
        {this.data?.list?.map((kind) => this.renderKind(kind))}
      </ScrollView>
    );
  }

  private renderKind(kind: LiveKind) {
    const isChosen = kind.id === this.chosen;
    return (
      <TouchableOpacity
        key={kind.id}
        style={[styles.kind, isChosen && styles.chosen]}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={isChosen}
        onPress={() => this._parentShowOrHide(kind, true)}
      >
        <Text style={[styles.name, isChosen && styles.chosenName]} numberOfLines={2}>
          {kind.name}
        </Text>
      </TouchableOpacity>
    );
  }

  override renderLoading() {
    return (
      <View style={styles.kind}>
        <ActivityIndicator size="small" color={Variable.pinkish_grey} />
      </View>
    );
  }

  /** The picture of the usual view has no room here. */
  override renderErr() {
    return (
      <TouchableOpacity
        style={styles.kind}
        accessibilityRole="button"
        onPress={() => this.refresh()}
      >
        <Text style={styles.retry}>重新加载</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  kind: { height: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  chosen: { backgroundColor: Variable.white },
  name: { fontSize: Variable.font14, textAlign: 'center', color: Variable.black_five },
  chosenName: { fontWeight: 'bold', color: Variable.light_oragge },
  retry: { fontSize: Variable.font13, color: Variable.azure },
});
