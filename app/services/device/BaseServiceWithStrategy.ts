import { ConnectionFlowDebugger, ConnectionFlowLabel } from '@/app/logging/ConnectionFlowDebugger';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { determineConnectionFlow } from '@/app/state/rules/determineConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallation, getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestHeartbeatForInstallation } from '@/app/state/selectors/heartbeat';
import { getAuthToken } from '@/app/state/selectors/session';
import { INVALID_AUTH_TOKEN } from '@/app/state/tables/constants';
import type { BaseStrategy } from './BaseStrategy';

/**
 * Operates a camera however the phone reaches it. The way is chosen from the state on every call, so pass the
 * state as it is now. Whoever uses a service makes one instance and keeps it.
 */
export abstract class BaseServiceWithStrategy<Strategy extends BaseStrategy> {
  private readonly _name: string;
  private readonly _localStrategy: new () => Strategy;
  private readonly _cloudStrategy: new () => Strategy;
  /** Only for the debug lines. */
  private _previousConnectionFlow: ConnectionFlow | null = null;

  constructor(name: string, LocalStrategy: new () => Strategy, CloudStrategy: new () => Strategy) {
    this._name = name;
    this._localStrategy = LocalStrategy;
    this._cloudStrategy = CloudStrategy;
  }

  /**
   * A new one for every call. It keeps the address and the token with which the call began, also when somebody
   * else logs in before its last request. Only the current camera can be reached on its own Wi-Fi: for another
   * installation, the one that the phone is next to would answer.
   */
  protected strategy(state: RootState, installationId = getCurrentInstallationId(state)): Strategy {
    const isCurrent = installationId === getCurrentInstallationId(state);
    const ChosenStrategy = isCurrent ? this.determineStrategy(state) : this._cloudStrategy;
    if (!ChosenStrategy) throw new Error('MissingStrategyError');
    const strategy = new ChosenStrategy();
    if (strategy.authorizationRequired) {
      strategy.authorizationToken = getAuthToken(state) ?? INVALID_AUTH_TOKEN;
      strategy.baseUrl = getBaseUrlV2(state);
    }
    return strategy;
  }

  private determineStrategy(state: RootState): (new () => Strategy) | undefined {
    const installation = getCurrentInstallation(state);
    if (!installation) {
      ConnectionFlowDebugger.debug('missing installation, falling back to local strategy');
    }
    const flow = determineConnectionFlow(
      installation,
      AppConnectivitySelectors.connectedToLocalDevice(state),
      getLatestHeartbeatForInstallation(state, installation?.installationId),
    );
    this.writeConnectionFlowStatus(flow);
    this._previousConnectionFlow = flow;
    switch (flow) {
      case ConnectionFlow.Local:
        return this._localStrategy;
      case ConnectionFlow.Cloud:
        return this._cloudStrategy;
      default:
        return undefined;
    }
  }

  private writeConnectionFlowStatus(flow: ConnectionFlow) {
    if (flow === this._previousConnectionFlow) return;
    const change = this._previousConnectionFlow ? 'switching to' : 'initiating';
    ConnectionFlowDebugger.debug(
      `** ${change} ${ConnectionFlowLabel[flow]} flow in ${this._name} service **`,
    );
  }
}
