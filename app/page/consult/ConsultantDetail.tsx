import { createRef, type ReactNode } from 'react';
import {
  Image,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { StickyBar } from '@/common/web/StickyBar';
import { Button } from '@/common/widgets/Button';
import { Avatar } from '@/common/widgets/Avatar';
import { Empty } from '@/common/widgets/Empty';
import { TabNames } from '@/common/widgets/TabNames';
import { Area } from '@/core/Area';
import { Page } from '@/core/Page';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { HtmlView } from '@/platform/HtmlView';
import { Images } from '@/res/images';

import { DayGrid, SlotGrid } from './profile/DateChoice';
import { PatternChoice } from './profile/PatternChoice';
import { offsetOf, placesOf, SECTION_NAMES, sectionAt, type Sections } from './profile/rules';
import { Timeline } from './profile/Timeline';
import type { ConsultantProfile, ConsultantRecord, ConsultDate, ConsultSlot } from './records';
import { Pattern, patternText } from './codes';
import { ASSISTANT_PAGE, yuan } from './rules';
import { LevelBadge } from './sections/LevelBadge';
import { shareCard } from './shareCard';

const NOTES: [icon: IconName, title: string, text: string][] = [
  ['hysc', '回应时长', '咨询师将在接到订单的24小时内进行确认，请您耐心等待。'],
  [
    'bgyysm',
    '变更预约说明',
    '咨询师确认您的咨询预约后，如需变更/取消预约，需要在预约开始前至少24小时向咨询服务顾问电话或者微信提出；如需更换咨询师，需要在预约开始前至少72小时提出。如未按规定进行变更/取消操作，您的咨询将按照约定时间开始并计费。',
  ],
  [
    'syccsm',
    '爽约/迟到说明',
    '咨询开始后，来访者需遵循咨询设置和双方约定。早到不会提前开始，迟到仍然按时结束。早到、迟到、爽约都视为占用咨询时间。',
  ],
];

const DATES = 3;

/** A counsellor, and the way to book a consultation. */
export class ConsultantDetail extends Page<{ id?: number | string }, ConsultantProfile> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];
  private day?: ConsultDate;
  private slot?: ConsultSlot;
  private pattern = 0;
  private sections: Sections = [];
  private top = 0;
  private heights: number[] = [];
  /** A tab was tapped: the jump isn't to light others on its way. */
  private isJumping = false;
  private scroll = createRef<ScrollView>();
  private tabs = createRef<Detail>();

  protected override didMount() {
    const telling = setTimeout(() => {
      if (this.data?.info) Analytics.track('browse_the_consultant_details_page', this.facts);
    }, 500);
    this.whenLeaving(() => clearTimeout(telling));
  }

  override loadRemoteData() {
    return {
      req: this.query<ConsultantProfile>('/consult/v1/detail', { consult_id: this.param.id }),
      need: true,
      callback: () => {
        this.day = this.data.date?.find(({ num = 0 }) => num > 0);
        this.slot = undefined;
        this.pattern = 0;
      },
    };
  }

  /** What all reports of this page tell. */
  private get facts() {
    const { id, name, level_name, tag_name = [] } = this.data.info!;
    return {
      consultant_id: id,
      consultant_name: name,
      consultant_level: level_name,
      consultants_are_good_at_types: tag_name.join(','),
    };
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (this.isJumping) return;
    const section = sectionAt(nativeEvent.contentOffset.y, this.sections);
    if (section !== undefined) this.tabs.current?.light(section);
  };

  _goToPage = (section: number): void => {
    const y = offsetOf(section, this.sections);
    if (y === undefined) return;
    this.isJumping = true;
    const landing = setTimeout(() => (this.isJumping = false), 500);
    this.whenLeaving(() => clearTimeout(landing));
    this.scroll.current?.scrollTo({ y, animated: false });
    this.tabs.current?.light(section);
  };

  private onDay = (day: ConsultDate) => {
    this.day = day;
    this.slot = undefined;
    this.pattern = 0;
    this._refresh();
  };

  private onSlot = (slot: ConsultSlot) => {
    this.slot = slot;
    this._refresh();
  };

  private onPattern = (pattern: number) => {
    this.pattern = pattern;
    this._refresh();
  };

  private get missing() {
    if (!this.day) return '请选择您的预约日期';
    if (!this.slot) return '请选择预约时段';
    return this.pattern ? '' : '请选择咨询方式';
  }

  private _submit = () => {
    if (LoginState.getVisitorState()) {
      this.showLogin({ name: 'ConsultantDetail', params: { id: this.param.id } });
      return;
    }
    this._goToPage(DATES);
    const { day, slot, pattern, missing } = this;
    if (missing || !day || !slot) {
      this.showMsg({ msg: missing, position: 'center', time: 1 });
      return;
    }
    const { id, name, level_name, level_price, tag_name = [] } = this.data.info!;
    const selectTimeText = `${slot.s_time}-${slot.e_time}`;
    Analytics.track('chick_consultant_details_page_booking_button', {
      ...this.facts,
      appointment_time: day.name,
      consultantion_period: selectTimeText,
      consultantion_way: patternText(pattern),
    });
    const data = {
      ...{ id, name, level_name, level_price, pattern, selectTimeText },
      selectDateID: day.id,
      selectTimeID: slot.id,
      duration: slot.duration,
      tags: tag_name.join(','),
    };
    this.naviTo('PreOrder', { data });
  };

  private onShare = async () => {
    const { id, name, profile_img = '' } = this.data.info!;
    Analytics.track('click_share', {
      share_content_type: '咨询师',
      share_page_name: '咨询服务咨询师详情页',
      share_content_name: name,
      share_content_age: '',
      share_content_id: id,
    });
    Analytics.track('chick_consultant_page_share_button', this.facts);
    this.showMsg(
      await shareCard({
        title: `推荐Orlesk团队家庭咨询师：${name}`,
        path: `page/PKA/pages/consult/detail/detail?id=${id}`,
        picture: profile_img,
      }),
    );
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { info } = this.data;
    return (
      <View style={styles.page}>
        <StickyBar
          hideShare={!info}
          onPress={() => this.naviBack()}
          onPressShare={() => void this.onShare()}
        />
        {info ? this.renderProfile(info) : <Empty desc="暂无该咨询师" />}
      </View>
    );
  }

  private renderProfile(info: ConsultantRecord) {
    const { certificate_name, training_name, introduction = '' } = info;
    const isTrained = !!certificate_name || !!training_name;
    return (
      <>
        <ScrollView
          ref={this.scroll}
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={10}
          onScroll={this.onScroll}
        >
          {this.renderHead(info)}
          <Detail ref={this.tabs} parent={this} onPress={this._goToPage} />
          {this.renderSection(
            0,
            '个人简介',
            <HtmlView html={introduction} width={Variable.wWdith - 32} textStyle={INTRODUCTION} />,
          )}
          {isTrained ? (
            this.renderSection(
              1,
              '我的专业受训',
              <>
                {certificate_name && <Timeline label="资质" texts={certificate_name} />}
                {training_name && <Timeline label="培训" texts={training_name} />}
              </>,
            )
          ) : (
            <View />
          )}
          {this.renderSection(2, '咨询须知', NOTES.map(renderNote))}
          {this.renderSection(DATES, '可约日期', this.renderDates(), '（北京时间）')}
          <View style={styles.end} />
        </ScrollView>
        <View style={[styles.footer, this.isIPhoneX() && styles.notch]}>
          <Button text="立即预约" onPress={this._submit} />
        </View>
      </>
    );
  }

  private renderHead(info: ConsultantRecord) {
    const { name, avatar, level, level_name, level_price, pattern, loc_name } = info;
    const offers = (way: number) => pattern === way || pattern === Pattern.both;
    return (
      <View>
        <Image source={Images.pic_consult_banner} style={styles.banner} />
        <View style={styles.card}>
          <View style={styles.frame}>
            <Avatar uri={avatar} style={styles.avatar} />
          </View>
          <View style={styles.who}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <LevelBadge big level={level} name={level_name} />
          </View>
          <Text style={styles.certificate}>{info.certificate_name?.join(' | ')}</Text>
          <View style={styles.tags}>
            {info.tag_name?.map((tag) => (
              <Text key={tag} style={styles.tag}>
                {tag}
              </Text>
            ))}
          </View>
          <View style={styles.facts}>
            {offers(Pattern.video) && renderFact('videos', '视频咨询')}
            {offers(Pattern.face) && renderFact('face', '面对面咨询')}
            {!!loc_name && renderFact('dingwei', loc_name)}
            <Text style={styles.price}>
              {yuan(level_price).slice(1)}元<Text style={styles.unit}>/次</Text>
            </Text>
          </View>
        </View>
      </View>
    );
  }

  private renderSection(section: number, title: string, body: ReactNode, hint = '') {
    return (
      <View
        key={section}
        style={styles.section}
        onLayout={({ nativeEvent }) => {
          const { y, height } = nativeEvent.layout;
          if (section === 0) this.top = y;
          this.heights[section] = height;
          this.sections = placesOf(this.top, this.heights);
        }}
      >
        <Text style={styles.title}>
          {title}
          <Text style={styles.hint}>{hint}</Text>
        </Text>
        {body}
      </View>
    );
  }

  private renderDates() {
    const { day, slot, pattern } = this;
    const { date = [], info } = this.data;
    return (
      <>
        <DayGrid days={date} chosen={day?.id ?? 0} onChoose={this.onDay} />
        <Text style={styles.help}>
          时间不吻合？联系
          <Text
            style={styles.link}
            accessibilityRole="link"
            onPress={() => this.naviTo('Browser', { url: ASSISTANT_PAGE })}
          >
            咨询助理
          </Text>
          为您协调时间吧～
        </Text>
        {!!day?.list?.length && (
          <>
            <Text style={styles.title}>咨询时段</Text>
            <SlotGrid slots={day.list} chosen={slot?.id ?? 0} onChoose={this.onSlot} />
            <Text style={styles.title}>咨询方式</Text>
            <PatternChoice offered={info?.pattern} chosen={pattern} onChoose={this.onPattern} />
          </>
        )}
      </>
    );
  }
}

/** The names of the sections; the one in sight is lit. */
class Detail extends Area<{ onPress: (section: number) => void }> {
  private lit = 0;

  light(section: number): void {
    if (section === this.lit) return;
    this.lit = section;
    this._refresh();
  }

  override renderArea() {
    return (
      <TabNames
        names={SECTION_NAMES.map((name, section) => [section, name] as const)}
        checked={this.lit}
        onPress={this.props.onPress}
      />
    );
  }
}

const renderFact = (icon: IconName, text: string) => (
  <View style={styles.fact}>
    <IconFont name={icon} size={13} color="#999" />
    <Text style={styles.factText} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

const renderNote = ([icon, title, text]: (typeof NOTES)[number]) => (
  <View key={title} style={styles.note}>
    <View style={styles.noteTitle}>
      <IconFont name={icon} size={16} color="#FF904D" />
      <Text style={styles.noteName}>{title}</Text>
    </View>
    <Text style={styles.noteText}>{text}</Text>
  </View>
);

const INTRODUCTION = { fontSize: Variable.font14, lineHeight: 24, color: '#333' };

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  banner: { width: Variable.wWdith, height: (Variable.wWdith * 260) / 1125 },
  card: {
    marginTop: -20,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderBottomWidth: 8,
    borderBottomColor: '#f7f7f7',
    backgroundColor: Variable.white,
  },
  frame: {
    position: 'absolute',
    top: -36,
    right: 16,
    padding: 4,
    borderRadius: 36,
    backgroundColor: Variable.white,
  },
  avatar: { width: 64, height: 64, borderRadius: 32, overflow: 'hidden' },
  who: { flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 90 },
  name: { flexShrink: 1, fontSize: Variable.font22, fontWeight: '600', color: '#333' },
  certificate: { marginTop: 10, fontSize: Variable.font12, lineHeight: 18, color: '#666' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10 },
  tag: {
    paddingHorizontal: 10,
    lineHeight: 22,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: '#666',
    backgroundColor: '#E6EDF3',
  },
  facts: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 14,
    paddingTop: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
  },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 3 },
  factText: { flexShrink: 1, fontSize: Variable.font12, color: '#666' },
  price: {
    marginLeft: 'auto',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: '#FF904D',
  },
  unit: { fontSize: Variable.font12, fontWeight: '400' },
  section: { paddingHorizontal: 16, paddingBottom: 14 },
  title: {
    fontSize: Variable.font16,
    lineHeight: 48,
    fontWeight: '500',
    color: '#333',
  },
  hint: { fontSize: Variable.font12, fontWeight: '400', color: '#999' },
  note: { marginBottom: 16 },
  noteTitle: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 6 },
  noteName: { fontSize: Variable.font14, fontWeight: '500', color: '#333' },
  noteText: { fontSize: Variable.font13, lineHeight: 21, color: '#666' },
  help: { marginTop: 16, fontSize: Variable.font12, color: '#666' },
  link: { color: '#4D91F6' },
  end: { height: 150 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.06)',
  },
  notch: { paddingBottom: 28 },
});
