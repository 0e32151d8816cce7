/*
 * Loads what is needed to share one answer and draws it as a poster, with the base popup's sheet
 * after it. show() keeps the id, raise() starts load(), and load() fills shared or sets hasFailed;
 * from these two renderBody() picks the poster, an error view or a spinner. The same id goes into
 * the request, the reports and the details of the share.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { PosterPopup } from '@/common/share/PosterPopup';
import type { PosterView } from '@/common/share/PosterView';
import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { ErrorView } from '@/core/views/ErrorView';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { ExpertShareInfo } from '../records';
import { AnswerPoster } from './AnswerPoster';

/** The poster of an answer. Shared to WeChat, it unlocks the answer for the user. */
export class ExpertSharePopup extends PosterPopup {
  private id: number | string = '';
  private shared?: ExpertShareInfo;
  private hasFailed = false;
  private view = createRef<PosterView>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.white_two } };
  }

  /**
   * The id is stored before super.show(), so that a load begun by raise() asks for this answer.
   */
  override show({ id }: { id: number | string }): void {
    this.id = id;
    super.show();
  }

  override raise(): void {
    super.raise();
    void this.load();
  }

  /**
   * An arrow property, because ErrorView gets it bare as its refresh callback. Clearing hasFailed
   * and redrawing first brings the spinner back during a retry.
   */
  private load = async () => {
    this.hasFailed = false;
    this._refresh();
    const { result, data } = await this.query<ExpertShareInfo>('/expert/v1/share_info', {
      qus_id: this.id,
    });
    if (result?.error === 0 && data) {
      // Set before the report is sent, because subject() reads the summary from it.
      this.shared = data;
      Analytics.track('click_share', { ...this.subject(), share_content_id: this.id });
    } else this.hasFailed = true;
    this._refresh();
  };

  /** What is shared, for the reports. */
  private subject() {
    return {
      share_content_type: '专家支招',
      share_page_name: '专家支招问题详情页',
      share_content_name: this.shared?.qus_summary,
      share_content_age: '',
    };
  }

  _shareChannelSensor = (label: string): void =>
    Analytics.track('click_share_channel', { ...this.subject(), share_channel_name: label });

  /**
   * Null until the data has come, as renderBody() mounts the poster only then.
   */
  protected override poster() {
    return this.view.current;
  }

  protected override shareDetails() {
    return {
      action: 'ExpertShareSuccess',
      extra: { param: { expertShare: true, action: 'success', expert_id: this.id } },
    };
  }

  override renderHeader() {
    return <PlainTitleBar title="专家支招" onBack={() => this.close()} />;
  }

  override renderBody() {
    const { shared: data } = this;
    if (!data) return this.hasFailed ? <ErrorView refresh={this.load} /> : <Loading />;
    return (
      <>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <AnswerPoster ref={this.view} data={data} />
          {data.show_unlock_tip ? (
            <Text style={styles.hint}>
              {'分享成功后，可免费解锁收听该条专家支招\n每天可解锁1次，每月最多5次'}
            </Text>
          ) : null}
        </ScrollView>
        {this.renderSheet()}
      </>
    );
  }
}

/**
 * The hint moves closer to the poster on narrow screens: a width of 360 gives 16, while 375 itself
 * gives 28.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 24, paddingBottom: 220 },
  hint: {
    marginTop: Variable.wWdith < 375 ? 16 : 28,
    fontSize: Variable.font13,
    lineHeight: 21,
    textAlign: 'center',
    color: Variable.warm_grey,
  },
});
