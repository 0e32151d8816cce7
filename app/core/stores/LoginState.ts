import type { LoginNaviRoute } from '../types';

/** How the app is being used; begins afresh at every start. */
export class LoginState {
  private static isVisitor = false;
  private static isIOSCheck = false;
  private static loginNaviRoute: LoginNaviRoute | null = null;

  /** A visitor uses the app without having signed in. */
  static getVisitorState = (): boolean => this.isVisitor;
  static updateVisitorState(isVisitor: boolean): void {
    this.isVisitor = isVisitor;
  }

  /** While Apple reviews this build, prices and purchases are hidden. */
  static getIOSCheckState = (): boolean => this.isIOSCheck;
  static updateIOSCheckState(isIOSCheck: boolean): void {
    this.isIOSCheck = isIOSCheck;
  }

  /** The route to open after sign-in. */
  static getLoginNaviRoute = (): LoginNaviRoute | null => this.loginNaviRoute;
  static setLoginNaviRoute(route: LoginNaviRoute | null): void {
    this.loginNaviRoute = route;
  }
}
