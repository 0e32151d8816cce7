/*
 * Shows a loaded order and adapts to what was bought. A membership gets a block for the address of
 * its gift pack, a special course gets a footer and, if paid online with a form to fill in, a
 * signup form. Both forms report back through handlers that send the data and return the reply to
 * them. After a success the page is renewed or replaced, so that it does not go on showing the old
 * state. The refs to the forms serve to find out whether something is being edited.
 */
import dayjs from 'dayjs';
import { createRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Money } from '@/common/util/Money';
import { ListItem } from '@/common/widgets/forms/ListItem';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { nestedFields } from '@/core/nestedFields';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ClassSignupForm, GiftAddress, PurchasedOrderDetail } from './records';
import {
  goodsScreen,
  MEMBERSHIP,
  PAID_ONLINE,
  paidAmount,
  payTypeLabel,
  SPECIAL_COURSE,
} from './rules';
import { GiftAddressBlock } from './sections/GiftAddressBlock';
import { SignupForm } from './sections/SignupForm';

/**
 * Passed along as the origin when another screen is opened from here.
 */
const FROM_PAGE = '订单详情页';
/** What is done with the address of a gift pack. */
const ADD = 1;
const CHANGE = 2;

/** One order: what was bought, and how it was paid. */
export class PurchaseOrderHome extends Page<{ id?: number | string }, PurchasedOrderDetail> {
  static override navigationOptions = Page.SubNaviHeader('订单详情');

  /**
   * The id is optional in the type of the page, yet the request below cannot do without it.
   */
  protected override readonly neededParams = ['id'];

  /** As loaded: what is typed goes into the same entries. */
  private isSignedUp = false;
  private signup = createRef<SignupForm>();
  private address = createRef<GiftAddressBlock>();

  /**
   * True while one of the two blocks is being edited. A block that is not rendered has an empty
   * ref and counts as not begun.
   */
  override get hasBegun() {
    return Boolean(this.signup.current?.isEditing || this.address.current?.isEditing);
  }

  override loadRemoteData() {
    const { id } = this.param;
    return {
      req: this.query<PurchasedOrderDetail>('/pay/v1/purchased_order_detail', { id }),
      need: true,
      // Remembers whether the first entry of the form arrived with a value; the other entries are
      // not looked at. Without a form it becomes false. Asking again later would give a wrong
      // answer, as typing fills the same entries. The getter reads this.data, so the order must be
      // in place by the time this runs.
      callback: () => void (this.isSignedUp = Boolean(this.signupForm?.list[0]?.value)),
    };
  }

  /** Of a special course that was paid online. */
  private get signupForm(): ClassSignupForm | undefined {
    // What post_detail holds depends on the goods: a form here, an address for a membership. Hence
    // the check of type and payment before the cast. A form with an empty list counts as none, so
    // whoever gets a form can rely on at least one entry.
    const { goods_type, pay_type, post_detail } = this.data;
    const hasForm = goods_type === SPECIAL_COURSE && pay_type === PAID_ONLINE;
    const form = hasForm ? (post_detail as ClassSignupForm | undefined) : undefined;
    return form?.list?.length ? form : undefined;
  }

  /**
   * Goods without a screen of their own give nothing to open, and the press has no effect.
   */
  private openGoods = () => {
    const screen = goodsScreen(this.data, FROM_PAGE);
    if (screen) this.naviTo(...screen);
  };

  private openFeedback = () => {
    const { goods_type_r: id = '', goods_id: class_id } = this.data;
    this.naviTo('SpecialDetail', { id, tab: 3, class_id, fromPage: FROM_PAGE });
  };

  /**
   * Only an error of exactly 0 counts as success, so a reply without a result leaves the form
   * unsent. The flag is set before renew(), so that a render caused by it already sees the form as
   * sent. The reply is returned in either case, for the form to deal with.
   */
  private sendSignup = async (form_json: ClassSignupForm) => {
    const { pay_id_str: id_str, goods_id: cp_class_id } = this.data;
    const form = { id_str, cp_class_id, ...nestedFields({ form_json }) };
    const reply = await this.submit('/course_pack/v2/specialOrderPostSub', form);
    if (reply.result?.error === 0) {
      this.isSignedUp = true;
      this.renew();
    }
    return reply;
  };

  /**
   * An order that already has an address sends CHANGE, one without sends ADD. The order is named
   * by prime_key_id here, not by the id that the page was opened with. The fields of the address
   * are spread last and would win over the two before them.
   */
  private saveAddress = async (address: GiftAddress) => {
    const { post_detail, prime_key_id: order_id } = this.data;
    const reply = await this.submit('/promote/v1/purchased_post', {
      action: post_detail ? CHANGE : ADD,
      order_id,
      ...address,
    });
    // Puts the same order in this page's place, under the same id, instead of patching the address
    // into the loaded data.
    if (reply.result?.error === 0) this.giveWayTo('PurchaseOrderHome', { id: this.param.id });
    return reply;
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { goods_type, goods_price, goods_term, complete_time, pay_type } = this.data;
    const form = this.signupForm;
    const isSpecial = goods_type === SPECIAL_COURSE;
    // Counted in seconds; an order without a completion time shows "--" like the other missing
    // values. A price of 0 is treated the same way and is shown as "￥--".
    const completed = complete_time ? dayjs.unix(complete_time).format('YYYY-MM-DD HH:mm') : '--';
    return (
      <View style={styles.page}>
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
          {this.renderHeader()}
          <View style={styles.rows}>
            {this.renderRow('总价', `￥${goods_price > 0 ? Money.short(goods_price) : '--'}`)}
            {this.renderRow('实付金额', `￥${paidAmount(this.data, Money.short)}`)}
            {this.renderRow('订单完成时间', completed)}
            {this.renderRow('支付方式', payTypeLabel(pay_type))}
            {goods_type !== MEMBERSHIP &&
              this.renderRow('课程有效期', goods_term || '--', Variable.light_oragge)}
          </View>
          {goods_type === MEMBERSHIP && this.renderAddress()}
          {form && (
            <SignupForm
              ref={this.signup}
              parent={this}
              form={form}
              isSent={this.isSignedUp}
              onSend={this.sendSignup}
            />
          )}
        </ScrollView>
        {isSpecial && this.renderFooter()}
      </View>
    );
  }

  /**
   * The whole header can be pressed for any kind of goods; only the hint differs, an arrow for a
   * membership and a line of text for a course.
   */
  private renderHeader() {
    const { goods_type, goods_name, goods_term, thumb } = this.data;
    const isMembership = goods_type === MEMBERSHIP;
    return (
      <Pressable style={styles.header} onPress={this.openGoods}>
        <CacheImage source={thumb ? { uri: thumb } : undefined} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {goods_name}
          </Text>
          {isMembership ? (
            <Text style={styles.term}>{`时长：${goods_term || '--'}`}</Text>
          ) : (
            <Text style={styles.link}>点击进入课程学习</Text>
          )}
        </View>
        {isMembership && <IconFont name="RightArrow" size={14} color={Variable.warm_grey} />}
      </Pressable>
    );
  }

  /**
   * The colour is a parameter because the term of a course stands out from the other rows.
   */
  private renderRow(labelText: string, text: string, color: string = Variable.black_five) {
    return <ListItem parent={this} {...{ labelText, text }} textStyle={{ color }} showSeparator />;
  }

  /**
   * With neither a status nor an address there is nothing to show. With status 1 and no address
   * the block appears empty but open to change, and saving it then sends ADD. The null of a
   * missing address is turned into undefined for the block.
   */
  private renderAddress() {
    const { post_status, post_detail } = this.data;
    if (!post_status && !post_detail) return null;
    return (
      <GiftAddressBlock
        ref={this.address}
        parent={this}
        address={(post_detail as GiftAddress | null) ?? undefined}
        canChange={post_status === 1}
        onSave={this.saveAddress}
      />
    );
  }

  /**
   * The contract button depends on a link in the order. Both buttons stretch, so the remaining one
   * takes the full width when there is none. The footer stands outside the scroll view and stays
   * in sight.
   */
  private renderFooter() {
    const { help_url: url } = this.data;
    return (
      <View style={styles.footer}>
        {Boolean(url) && (
          <Button
            text="专属电子合同"
            outlined
            style={styles.button}
            onPress={() => this.naviTo('Browser', { url })}
          />
        )}
        <Button text="学后感受" style={styles.button} onPress={this.openFeedback} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 15,
    backgroundColor: Variable.white,
  },
  picture: { width: 112, height: 84, borderRadius: 6, overflow: 'hidden' },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  term: { fontSize: Variable.font13, color: Variable.warm_grey },
  link: { fontSize: Variable.font13, color: '#4A90E2' },
  rows: { marginTop: 10, backgroundColor: Variable.white },
  footer: { flexDirection: 'row', gap: 12, padding: 15, backgroundColor: Variable.white },
  button: { flex: 1 },
});
