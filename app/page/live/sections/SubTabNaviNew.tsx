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

import type { LiveKind } from '../records';

type Kinds = { list?: LiveKind[] | null };

type Props = {
  /** Hears the id of the kind that the list should go to. */
  onChoose: (kind: number) => void;
};

/** The kinds of lectures, beside their list. */
export class SubTabNaviNew extends Page<object, Kinds, Props> {
  private chosen?: number;
  private column = createRef<ScrollView>();

  override loadRemoteData() {
    return { req: this.query<Kinds>('/live/v1/kinds'), callback: this.updateData };
  }

  scrollToTop(): void {
    this.column.current?.scrollTo({ y: 0, animated: false });
  }

  /** The first kind is chosen as soon as the kinds are there. */
  private updateData = () => {
    const [first] = this.data?.list ?? [];
    if (!first) return;
    this.chosen = first.id;
    this.props.onChoose(first.id);
  };

  /** Another kind is chosen: by a tap, which the list follows, or by the list, which is there already. */
  _parentShowOrHide(id: number, isTap: boolean): void {
    const kind = this.data?.list?.find((one) => one.id === id);
    if (!kind || id === this.chosen) return;
    Analytics.track('click_live_tab_name', { lecture_list_tab_name: kind.name });
    this.chosen = id;
    if (isTap) this.props.onChoose(id);
    this._refresh();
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
        onPress={() => this._parentShowOrHide(kind.id, true)}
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
