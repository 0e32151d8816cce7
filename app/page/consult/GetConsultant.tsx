/*
 * Requests the consultation help when the page loads and hands the answer to AssistantCode in a
 * single card. The answer may be undefined by its type, and renderPage passes it on unchecked, so
 * coping with a missing one is left to AssistantCode.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Colour } from '@/design/Colour';

import { AssistantCode, type ConsultHelp } from './sections/AssistantCode';
import { Card } from './sections/Card';

/** Who tells where the consultation room is. */
export class GetConsultant extends Page<Params, ConsultHelp | undefined> {
  static override navigationOptions = Page.SubNaviHeader('咨询室详情');

  override loadRemoteData() {
    return { req: this.query<ConsultHelp>('/consult/v1/help') };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <Card title="添加咨询助理企业微信 获取咨询室地址">
          <AssistantCode help={this.data} />
        </Card>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 12, backgroundColor: Colour.page } });
