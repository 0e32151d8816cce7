/*
 * Loads the member's data for a top tab and leaves the drawing to subclasses, which supply
 * memberType and read the answer from data.
 */
import { StyleSheet } from 'react-native';

import { Page } from '@/core/Page';
import { Privacy } from '@/core/stores/Privacy';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import type { MemberInfo } from './records';

/** A top tab of Home for members: who they are, above the catalogue of what they get. */
export abstract class MemberTab<Props extends object = object> extends Page<
  Params,
  MemberInfo,
  Props
> {
  protected abstract readonly memberType: 1 | 2;

  /**
   * Without the login consent this returns a falsy value instead of a request, so the member query
   * isn't sent.
   */
  override loadRemoteData() {
    const path = '/home/v2/memberInfo?methodGet=get';
    return (
      Privacy.getChecked('loginChecked') && {
        req: this.query<MemberInfo>(path, { member_type: this.memberType }),
      }
    );
  }

  protected override didMount() {
    // The course list emits this event when it is pulled to reload inside a member tab, which
    // brings the banner up to date too.
    this.listen('LoginRefreshData', () => this.renew());
  }
}

export const memberTabStyles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Variable.background_new },
});
