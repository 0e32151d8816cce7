const DEFAULT_TITLE = 'Venlora';

/** The title in the bar above a web page, kept in step with what the page says of itself. */
export class PageTitle {
  /** What is drawn. */
  text: string;
  /** What the page is called when it is shared. */
  ofPage = DEFAULT_TITLE;
  /** After a step back a page doesn't announce its title again, so the web view's word counts. */
  private followsNavigation = false;

  /** A fixed title wins over all that pages announce. */
  constructor(private readonly fixed?: string) {
    this.text = fixed || DEFAULT_TITLE;
  }

  goBack(): void {
    this.followsNavigation = true;
  }

  /** The web view tells of the page that it shows. */
  navigate(title: string): void {
    if (this.followsNavigation && title !== 'undefined') this.take(title);
  }

  /** The page announces its title. */
  announce(title: string): void {
    if (title === 'undefined') return;
    this.followsNavigation = false;
    this.take(title);
  }

  /** The page names the bar itself, whatever else holds. */
  set(title: string): void {
    this.text = title || DEFAULT_TITLE;
  }

  private take(title: string): void {
    this.ofPage = this.fixed || title || this.ofPage;
    // While they load, some web views give the address for the title.
    if (!this.ofPage.includes('http')) this.text = this.ofPage;
  }
}
