/*
 * Shows the score of the course page as HTML in a dialog, after withoutFonts() has gone over it.
 * Text size and colour come from the app's own style, and links open in the Browser screen.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';

import type { SpecialSeller } from './records';
import { withoutFonts } from './rules';

/** How the user did in the exam of a special course. */
export class ExamResultPopup extends Dialog<{ parent: SpecialSeller }> {
  override title() {
    return '您的考试结果为';
  }

  /**
   * A missing score becomes an empty string, as the content requires one.
   */
  override renderBody() {
    return <ExamResultContent parent={this} html={this.props.parent.data.score ?? ''} />;
  }
}

/** The teacher's words, in the type of the app. */
class ExamResultContent extends Area<{ parent: ExamResultPopup; html: string }> {
  /**
   * Hides the dialog before it navigates, so that it doesn't stay open over the page of the link.
   */
  private openLink = (url: string): void => {
    this.props.parent.hide();
    this.naviTo('Browser', { url });
  };

  override renderArea() {
    return (
      <HtmlView
        html={withoutFonts(this.props.html)}
        width={Variable.wWdith - 128}
        textStyle={{ fontSize: Variable.font16, lineHeight: 28, color: Variable.black_five }}
        tagStyles={{ div: { marginTop: 10 } }}
        onLink={this.openLink}
      />
    );
  }
}
