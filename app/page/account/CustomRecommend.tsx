/*
 * Shows one switch row for a flag kept in `Common`. The field is read once, when the screen is
 * created; a tap inverts it, records it and redraws, in that order.
 */
import { ScrollView } from 'react-native';

import { Page } from '@/core/Page';
import { Common } from '@/core/stores/Common';

import { LoginStyles } from './form/styles';
import { SwitchItem } from './form/SwitchItem';

/** Whether the user wants recommendations of their own. */
export class CustomRecommend extends Page {
  static override navigationOptions = Page.SubNaviHeader('个性化推荐服务');

  isRecommend = Common.get('isRecommend');

  handleChange = () => {
    // The row shows this field, so it must flip before `_refresh`.
    this.isRecommend = !this.isRecommend;
    Common.record('isRecommend', this.isRecommend);
    this._refresh();
  };

  override renderPage() {
    return (
      <ScrollView style={LoginStyles.screen}>
        <SwitchItem
          label="推荐管理"
          isOn={this.isRecommend}
          tip="开启开关后，平台将收集个人信息等行为，用于个性化推荐，为您提供更好的服务。"
          onPress={this.handleChange}
        />
      </ScrollView>
    );
  }
}
