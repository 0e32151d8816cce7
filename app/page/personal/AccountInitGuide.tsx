/*
 * Leads a parent through two steps on one screen: first the region and the child's sex and
 * birthday, then the tags offered for that age. The answers gather in `modifyData`, while `step`
 * decides which half is drawn and what the button does. `askTags` fetches the tags and moves on to
 * the second step; `start` uploads everything and resets to Main. Alongside, a position watch
 * fills in the region through the map service until the parent picks one by hand.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { countyNames } from '@/common/util/areaTables';
import { pause } from '@/common/util/pause';
import { AddressRow, BirthRow } from '@/common/widgets/forms/WheelRows';
import { Button } from '@/common/widgets/parts/Button';
import { afterAppWide } from '@/common/widgets/popups/appWide';
import { GEO_KEY, GEO_URL } from '@/core/AppConfig';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { AgeGroup } from '@/core/stores/AgeGroup';
import { Privacy } from '@/core/stores/Privacy';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { Analytics } from '@/platform/analytics';
import { send } from '@/platform/http';
import { askPositionPermission, watchPosition, type Position } from '@/platform/position';
import { isAndroid } from '@/platform/system';

import { FormPage } from './form/FormPage';
import { GuideQuestionTag } from './guide/GuideQuestionTag';
import { GuideSex } from './guide/GuideSex';
import type { ChildTag } from './records';
import { countyAt, type MapPlace } from './rules';

type MapReply = { status: string; regeocode?: { addressComponent: MapPlace } };

type Family = {
  /** The county's code. */
  loc: string;
  /**
   * Set when the parent confirms a region and not cleared again, so later positions leave `loc`
   * alone.
   */
  isLocPicked: boolean;
  /** The child's. */
  sex?: number;
  /**
   * Empty until chosen, which keeps the button of the first step disabled.
   */
  birth: string;
  /** The ids of the chosen tags. */
  tags: number[];
};

const MAP_TIMEOUT_MS = 5000;

/** After the first sign-in: where the family lives, how old the child is and what the parent cares about. */
export class AccountInitGuide extends FormPage<Family> {
  static override navigationOptions = Page.NoneNaviHeader();

  private step: 'INIT' | 'QUESTION' = 'INIT';
  protected override modifyData: Family = { loc: '', isLocPicked: false, birth: '', tags: [] };
  /**
   * What the service offered for the birthday last sent, in its order. `askTags` replaces it as a
   * whole.
   */
  private ageTags: ChildTag[] = [];
  /**
   * Ends the latest position watch; undefined before the first one and while the app isn't active.
   */
  private stopWatching?: () => void;

  protected override didMount() {
    this.listenBack(() => {
      this.onBack();
      return true;
    });
    // Registered ahead of the consent check and read only on leaving, so it stops whichever watch
    // is the latest by then.
    this.whenLeaving(() => this.stopWatching?.());
    // Opened by a link before the user has agreed to anything: the region can be chosen by hand.
    if (!Privacy.getChecked('loginChecked')) return;
    // The coupon for newcomers is read first.
    if (isAndroid) afterAppWide(() => this.noticePageRefresh('AccountInitGuide'));
    else this.followPosition();
  }

  /** Asks for the position once the guide is in view: the coupon may have led to another screen first. */
  override renew() {
    const agree = async () => {
      await pause(300);
      // The parent may have left during the pause, and a question for permission would then appear
      // over another screen.
      if (!this.hasLeft && (await askPositionPermission())) this.followPosition();
    };
    alert('权限通知', '是否允许“Venlora”获取您的位置，为您提供精准的咨询师推荐', [
      { text: '取消', style: 'cancel' },
      { text: '同意', onPress: () => void agree().catch(() => undefined) },
    ]);
  }

  private followPosition() {
    // Checked once more because the question for permission can outlast the screen. A watch
    // started after the leaving callback has run would have nothing left to stop it.
    if (this.hasLeft) return;
    const watch = (isActive: boolean) => {
      // The old watch ends before a new one starts, so two active events in a row still leave a
      // single watch. Going inactive only stops it, and coming back starts a fresh one.
      this.stopWatching?.();
      this.stopWatching = isActive ? watchPosition(this.locChange) : undefined;
    };
    watch(true);
    this.listen(Event.APP_ACTIVE, watch, 'Loc');
  }

  /** Fills in the region, unless the user has picked one. */
  private locChange = async ({ longitude, latitude }: Position) => {
    // A timeout, a lost connection and a reply that isn't JSON all end up as undefined here, and
    // the region stays as it was.
    const place = await placeAt(longitude, latitude).catch(() => undefined);
    const loc = place && countyAt(place);
    // These checks come after the wait for the map, since the parent can pick a region or leave
    // while the reply is on its way. A place for which `countyAt` finds no code changes nothing.
    if (loc && !this.modifyData.isLocPicked && !this.hasLeft) this.change({ loc });
  };

  private toggleTag = (id: number) => {
    const { tags } = this.modifyData;
    // Makes a new array either way: with 3 and 5 chosen, pressing 5 gives [3] and pressing 7 gives
    // [3, 5, 7].
    this.change({ tags: tags.includes(id) ? tags.filter((tag) => tag !== id) : [...tags, id] });
  };

  /** The arrow and the back key. */
  private onBack = () => {
    // The first step leaves for Main without sending anything. From the second it goes back one
    // step with all answers kept, and needs `_refresh` because `step` is a plain field that React
    // doesn't watch.
    if (this.step === 'INIT') {
      this.naviAndResetTo('Main');
      return;
    }
    this.step = 'INIT';
    this._refresh();
  };

  private askTags = async () => {
    const { birth, tags } = this.modifyData;
    // Runs before the request, so the age group is updated even if the tags can't be fetched.
    AgeGroup.updateAgeGroup(birth, 'birth');
    const { result, data } = await this.query<{ tag?: ChildTag[] }>('/user/v1/get_child_tags', {
      birth,
    });
    // On an error the parent stays on the first step with the answers intact and can press again.
    if (result?.error !== 0 || this.hasLeft) return;
    this.noticePageRefresh('Home');
    // The tags and the step are set before `change` below, so a render it causes finds both in
    // place. If 3 and 5 were chosen earlier and the new age offers 5 and 8, the filter leaves only
    // 5.
    this.ageTags = data?.tag ?? [];
    this.step = 'QUESTION';
    // Another age may have other tags.
    this.change({ tags: tags.filter((id) => this.ageTags.some((tag) => tag.id === id)) });
  };

  private start = async () => {
    const { birth, sex, loc, tags } = this.modifyData;
    Analytics.track('chick_the_registration_page_location_button', {
      provinces: countyNames(loc)?.join(),
    });
    // The ids go out in the service's order, not in the order they were pressed: with 5, 6 and 8
    // offered and [8, 5] chosen, this gives "5,8".
    const tag_ids = this.ageTags.flatMap(({ id }) => (tags.includes(id) ? id : [])).join();
    const { result } = await this.upload('/user/v1/put_child', { birth, sex, tag_ids, loc });
    if (result?.error === 0 && !this.hasLeft) this.naviAndResetTo('Main');
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const isFirst = this.step === 'INIT';
    const { loc, sex, birth, tags } = this.modifyData;
    // Holds a string or a number rather than a boolean, hence the `!` at the button. An empty
    // region, an empty birthday or a missing sex blocks the first step; the second needs at least
    // one tag.
    const isComplete = isFirst ? loc && sex && birth : tags.length;
    // The keys change with the step, so React mounts a new scroll view and a new button. Without
    // them the second step would keep the scroll offset of the first.
    return (
      <View style={styles.page}>
        <BackButton color={Variable.black_five} onPress={this.onBack} />
        <ScrollView
          key={this.step}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
        >
          {isFirst ? this.renderFamily() : this.renderQuestion()}
        </ScrollView>
        <Button
          key={`button ${this.step}`}
          text={isFirst ? '下一步' : '开启学习之旅'}
          disabled={!isComplete}
          style={styles.button}
          onPress={isFirst ? this.askTags : this.start}
        />
      </View>
    );
  }

  /**
   * The region row sets `loc` and `isLocPicked` in one change, so no position can slip in between
   * the two.
   */
  private renderFamily() {
    const { loc, sex, birth } = this.modifyData;
    return (
      <>
        <Text style={styles.title}>完善您的信息</Text>
        <AddressRow
          hint="所在地选择"
          value={loc}
          headerStyle={styles.row}
          onChoose={(code) => this.change({ loc: code, isLocPicked: true })}
        />
        <Text style={[styles.title, styles.second]}>完善孩子信息</Text>
        <Text style={styles.line}>{PROMISE}</Text>
        <GuideSex value={sex} onChoose={(chosen) => this.change({ sex: chosen })} />
        <BirthRow
          hint="选择孩子生日"
          value={birth}
          format="YYYY-MM-DD"
          start="2016-01-01"
          headerStyle={styles.row}
          onChoose={(day) => this.change({ birth: day })}
        />
      </>
    );
  }

  private renderQuestion() {
    return (
      <>
        <Text style={styles.title}>您最关注孩子成长的哪些方面？</Text>
        <Text style={styles.line}>{PROMISE}</Text>
        <GuideQuestionTag
          tags={this.ageTags}
          chosen={this.modifyData.tags}
          onToggle={this.toggleTag}
        />
      </>
    );
  }
}

const PROMISE = '与您一起，解决孩子成长问题，陪伴家庭成长';

/** The map service is told a position and nothing else. */
async function placeAt(longitude: number, latitude: number): Promise<MapPlace | undefined> {
  // Longitude goes first, as in "113.3,23.1". A failed request or a body that can't be parsed
  // rejects, which `locChange` catches.
  const { body } = await send({
    method: 'GET',
    url: GEO_URL,
    query: [
      ['location', `${longitude},${latitude}`],
      ['key', GEO_KEY],
    ],
    timeout: MAP_TIMEOUT_MS,
  });
  // The status is a string inside the body; anything but '1' counts as no place.
  const { status, regeocode } = JSON.parse(body) as MapReply;
  return status === '1' ? regeocode?.addressComponent : undefined;
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Variable.barHeight, backgroundColor: Variable.white },
  content: { paddingTop: 29, paddingBottom: 24 },
  title: {
    marginHorizontal: 24,
    fontSize: Variable.font22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  second: { marginTop: 36 },
  line: {
    marginTop: 8,
    marginHorizontal: 24,
    fontSize: Variable.font13,
    color: Variable.basalt_grey,
  },
  row: { minHeight: 54 },
  button: { marginHorizontal: 24, marginTop: 12, marginBottom: 40 },
});
