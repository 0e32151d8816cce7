/*
 * Remembers which section is lit and redraws the tabs when light is called with another one; a tap
 * is merely passed to onPress and lights nothing by itself.
 */
import { TabNames } from '@/common/widgets/tabs/TabNames';
import { Area } from '@/core/Area';

import { SECTION_NAMES } from './rules';

/** The names of the sections; the one in sight is lit. */
export class SectionTabs extends Area<{ onPress: (section: number) => void }> {
  private lit = 0;

  light(section: number): void {
    // Without this, each repeated call for the same section would redraw the tabs.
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
