import {
  ActivityIndicator,
  Image,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Variable } from '@/design/Variable';
import { RefreshControl, type PullHeader } from '@/platform/RefreshControl';
import { Images } from '@/res/images';

type Refresh = (done: () => void) => void;

/** The object whose `_refreshControl` turns the spinner of its pull-to-refresh. */
type Owner = {
  state: Readonly<object> | null;
  setState(state: object): void;
};

/** Small drawings that many screens share. */
export class UI {
  /** A pull-to-refresh that turns until `refresh` calls what it is given. */
  static refreshControl(refresh: Refresh | undefined, owner: Owner, isEnabled = true) {
    return UI.pullDown(refresh, owner, true, isEnabled);
  }

  /** A pull-to-refresh that closes at once. */
  static refreshControlNoRefresh(refresh: Refresh | undefined, owner: Owner) {
    return UI.pullDown(refresh, owner, false);
  }

  static _refreshControlCallback(refresh: Refresh | undefined, owner: Owner, hasSpinner: boolean) {
    if (!hasSpinner) {
      refresh?.(() => undefined);
      return;
    }
    owner.setState({ _refreshControl: true });
    refresh?.(() => owner.setState({ _refreshControl: false }));
  }

  private static pullDown(
    refresh: Refresh | undefined,
    owner: Owner,
    hasSpinner: boolean,
    isEnabled = true,
  ) {
    const { _refreshControl = false } = (owner.state ?? {}) as { _refreshControl?: boolean };
    return (
      <RefreshControl
        enabled={isEnabled}
        refreshing={_refreshControl}
        onRefresh={() => UI._refreshControlCallback(refresh, owner, hasSpinner)}
        colors={['#27b5ff', '#1d8eff']}
        tintColor="#27b5ff"
        title="正在努力加载中..."
        {...UI.getDropRefreshViewProps()}
      />
    );
  }

  static bestScore() {
    return (
      <View style={styles.row}>
        <View style={styles.bestTag}>
          <Text style={styles.bestText}>最好成绩</Text>
        </View>
        <Image source={Images.best_score} style={styles.bestPicture} />
      </View>
    );
  }

  /** A round badge, for numbered points among others. */
  static circle(
    size: number,
    fontSize: number,
    text: string | number,
    style?: StyleProp<ViewStyle>,
  ) {
    return (
      <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
        <Text style={[styles.circleText, { fontSize }]}>{text}</Text>
      </View>
    );
  }

  /** What a pulled list shows above its rows, where the system has no indicator of its own. */
  static getDropRefreshViewProps(): Required<PullHeader> {
    return {
      headerHeight: 64,
      renderHeader: (state) => {
        if (state === 0) return UI.dropRefreshViewPreLoading('下拉刷新');
        if (state === 1) return UI.dropRefreshViewPreLoading('释放刷新');
        return UI.getFlatListPullView();
      },
    };
  }

  static dropRefreshViewPreLoading(text: string) {
    return (
      <View style={styles.pull}>
        <Image source={Images.pull_refresh} style={styles.pullPicture} resizeMode="contain" />
        <Text style={styles.pullText}>{text}</Text>
      </View>
    );
  }

  /** "加载中..." beside a small spinner: the foot of a list that goes on. */
  static getFlatListPullView() {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="small" color={Variable.pinkish_grey} />
        <Text style={styles.loadingText}>加载中...</Text>
      </View>
    );
  }

  /** The foot of a list whose next page failed. As high as the one above: another height counts as news. */
  static getListRetry(retry: () => void) {
    return (
      <TouchableOpacity style={styles.loading} accessibilityRole="button" onPress={retry}>
        <Text style={styles.retryText}>点击重新加载</Text>
      </TouchableOpacity>
    );
  }

  /** The foot of a list that has come to its end. */
  static getListEnd(style?: StyleProp<ViewStyle>) {
    return (
      <View style={[styles.end, style]}>
        <Text style={styles.endText}>~~我是有底线的~~</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  bestTag: {
    paddingLeft: 6,
    paddingRight: 14,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: '#f7dbd4',
  },
  bestText: { fontSize: Variable.font11, fontWeight: '600', color: Variable.brownish_orange },
  bestPicture: { width: 23, height: 24.5, marginLeft: -10 },
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: Variable.pig_pink },
  circleText: { fontWeight: '600', color: Variable.white },
  pull: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingBottom: 10,
  },
  pullPicture: { width: 44, height: 39 },
  pullText: { marginLeft: 8, fontSize: Variable.font14, color: Variable.pinkish_grey },
  loading: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  loadingText: { marginLeft: 14, fontSize: Variable.font14, color: Variable.pinkish_grey },
  retryText: { fontSize: Variable.font14, color: Variable.azure },
  end: { width: Variable.wWdith, height: 120, paddingTop: 15, alignItems: 'center' },
  endText: { color: '#ccc' },
});
