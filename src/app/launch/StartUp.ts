import { focusManager, onlineManager } from '@tanstack/react-query';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { compareShallow, makeAutoObservable, reaction, runInAction, when } from 'mobx';
import { AppState, StatusBar } from 'react-native';
import { markNavigatorAllowed } from '#/app/outside/navigatorAllowed';
import { crashReporter } from '#/core/crashes/crashReporter';
import { type NetInfoState, network } from '#/core/device/network';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { MeiqiaModule } from '#/core/native/modules';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { initSentryAfterPrivacyAgreement } from './initSentryAfterPrivacyAgreement';
import { watchMemory } from './memoryWarnings';
import { updateSentryNetworkContext } from './updateSentryNetworkContext';

/**
 * The order in which the app starts, and when it tries again: an Android phone does nothing that collects
 * data before the consent and runs the launch once more after it; an iPhone runs it once more when the
 * first run got no configuration from the server.
 */
export class StartUp {
  /** Androids are taken to be connected. */
  isConnected = IS_ANDROID;
  /** The first run has ended, well or not. Never goes back. */
  hasRun = false;
  /** The first run stopped for want of the consent. */
  isBlocked = false;
  isAgreementStored = false;
  /** No further run is needed. */
  private isDone = false;

  constructor() {
    // As an action, `start` would hold back its own reactions until it has ended.
    makeAutoObservable<StartUp, 'isDone'>(
      this,
      { isDone: false, start: false },
      { autoBind: true },
    );
  }

  get hasConsent() {
    return IS_IOS || this.isAgreementStored || stores.appStore.isAgreement;
  }

  /** What the root view draws. */
  get phase(): 'loading' | 'consent' | 'running' {
    if (!this.hasRun) return 'loading';
    return this.hasConsent ? 'running' : 'consent';
  }

  /** For the mount of the root view; the answer is for its end. */
  start(): () => void {
    const { appStore } = stores;
    appStore.beginBootSplashLaunch();
    const appState = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    // Browsers only allow it in full screen.
    lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
    if (IS_ANDROID) StatusBar.setBarStyle('dark-content');

    const endings = [
      () => appState.remove(),
      watchMemory(),
      reaction(
        () => [
          this.isConnected,
          this.hasRun,
          this.isBlocked,
          appStore.isAgreement,
          appStore.initialized,
          appStore.isConfigAwaited,
        ],
        this.runAgain,
        { equals: compareShallow },
      ),
    ];
    const stopWaiting = when(
      () => this.hasConsent,
      () => {
        endings.push(network.onChange(this.handleNetwork));
        initSentryAfterPrivacyAgreement();
      },
    );
    endings.push(
      stopWaiting,
      when(() => this.phase === 'running', markNavigatorAllowed),
    );
    void this.run();
    return () => {
      for (const end of endings) end();
    };
  }

  private handleNetwork(state: NetInfoState) {
    updateSentryNetworkContext(state);
    const isConnected = state.isConnected === true;
    onlineManager.setOnline(isConnected);
    if (IS_ANDROID) return;
    this.isConnected = isConnected;
    stores.appStore.changetNet(isConnected);
  }

  private async run() {
    const { appStore } = stores;
    let isBlocked = false;
    try {
      if (IS_ANDROID) await this.readAgreement();
      isBlocked = (await appStore.init()) === false;
      if (!isBlocked) {
        stores.homeStore.init().catch(crashReporter.captureException);
        if (IS_IOS) MeiqiaModule.RNInitMQVC();
        // The first page is then drawn once, and not first without its contents.
        await stores.homeStore.kept;
        // What it asks the server for goes out before it is drawn.
        await clock.sleep(0);
      }
    } catch (error) {
      crashReporter.captureException(error);
      void appStore.hideBootSplashAfterLaunchReady('app_init_failed');
    }
    runInAction(() => {
      this.isBlocked = isBlocked;
      this.hasRun = true;
    });
  }

  private async readAgreement() {
    const { value } = await appStorage.getItem('isAgreeAgreement');
    runInAction(() => {
      this.isAgreementStored = value === true;
    });
  }

  private async runAgain() {
    const { appStore } = stores;
    if (!this.hasRun || !this.isConnected || this.isDone) return;
    const { initialized, isConfigAwaited, configLoadedFromNetwork } = appStore;
    const isDue = IS_IOS
      ? initialized !== 'loading' && !isConfigAwaited && !configLoadedFromNetwork
      : this.isBlocked && appStore.isAgreement;
    if (!isDue) return;
    this.isDone = true;
    try {
      this.isDone = (await appStore.init()) === true;
      if (this.isDone && IS_IOS) MeiqiaModule.RNInitMQVC();
    } catch (error) {
      this.isDone = false;
      crashReporter.captureException(error);
    }
  }
}
