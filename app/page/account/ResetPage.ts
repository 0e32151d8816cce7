import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { AccountParams } from './AccountPage';
import { SignInPage } from './SignInPage';

type Params = AccountParams & {
  /** A signed-in user changes the password; otherwise it was forgotten. */
  isChange?: boolean;
  /** A link asks a signed-in user to set a password, who may skip it. */
  naviLearnHome?: unknown;
};

/** A step to a new password. */
export class ResetPage extends SignInPage<Params> {
  static override navigationOptions = Page.CustomNaviHeader('');

  protected override didMount() {
    if (this.param.naviLearnHome)
      this.setHeader({ text: '跳过', textStyle: SKIP_STYLE, onPress: this.onSkip });
  }

  onSkip = () => this.openMain();
}

const SKIP_STYLE = { color: Variable.brown_grey2, fontWeight: '600' } as const;
