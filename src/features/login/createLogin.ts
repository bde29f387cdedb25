/*
 * Assembles the logic of the login screen around one store: the carrier and WeChat sign-ins are
 * given it to work on, and the returned actions move its `step`. start() belongs to the moment the
 * screen appears: it registers WeChat, looks for the phone's number, and listens to the carrier
 * page's buttons and to the application's state. The function it returns has to be called when the
 * screen goes. `isShown` is passed on as a function so that the carrier sign-in reads its current
 * value after each wait.
 */
import { createLog } from '@/log';
import { appState } from '@/platform/appState/appState';
import { carrierNumber } from '@/services/carrierNumber';
import { registerWechat } from '@/services/wechatConsent';

import { createCarrierLogin } from './carrierLogin';
import { createLoginStore, type LoginOwner, type LoginStep, requireAgreement } from './loginStore';
import { createWechatLogin } from './wechatLogin';

const log = createLog('Login');
const DOCUMENTS: readonly LoginStep[] = ['userAgreement', 'privacyPolicy'];

/** What the login screen does, for as long as it is shown. */
export function createLogin({ setMethod }: Pick<LoginOwner, 'setMethod'>) {
  const store = createLoginStore();
  let isShown = false;
  let returnStep: LoginStep = 'main';

  const carrier = createCarrierLogin({ store, isShown: () => isShown, setMethod });
  const { handleWechatLogin } = createWechatLogin({ store, setMethod });
  const { retryPreLogin, handleCarrierLogin } = carrier;

  const setStep = (step: LoginStep) => store.setState({ step });
  // Remembers where to return to, unless a document is already open. Going from phoneLogin to
  // userAgreement and on to privacyPolicy leaves `returnStep` at phoneLogin, so one step back
  // lands on the phone form and not on the first document.
  function openDocument(document: LoginStep) {
    const { step } = store.getState();
    if (!DOCUMENTS.includes(step)) returnStep = step;
    setStep(document);
  }

  function switchToWechat() {
    log.info('user picked wechat from SDK auth page');
    carrier.leavePage();
    void handleWechatLogin(true); // The carrier's page has asked for consent.
  }
  function switchToPhone() {
    log.info('user picked "手机号登录" from SDK auth page');
    carrier.leavePage();
    setStep('phoneLogin');
  }

  return {
    store,
    /** Gives the function that ends it. */
    start(): () => void {
      isShown = true;
      registerWechat().catch(() => {}); // Shows at a tap.
      // Needs no catch: findNumber turns its failures into `preLoginFailed`.
      if (carrierNumber.isPlatformSupported()) void retryPreLogin();
      const subscriptions = [
        carrierNumber.onSwitchToWechat(switchToWechat),
        carrierNumber.onSwitchToPhone(switchToPhone),
      ];
      const stopListening = appState.onChange((state) => {
        if (state === 'active') void carrier.reopenPage();
      });
      // An attempt still under way finds `isShown` false at its next check, so a number found
      // after the screen has gone opens no carrier page.
      return () => {
        isShown = false;
        subscriptions.forEach((subscription) => subscription.remove());
        stopListening();
      };
    },
    actions: {
      setStep,
      requireAgreement: () => requireAgreement(store),
      toggleAgreed: () => store.setState(({ agreed }) => ({ agreed: !agreed })),
      handleViewUserAgreement: () => openDocument('userAgreement'),
      handleViewPrivacyPolicy: () => openDocument('privacyPolicy'),
      backFromOverlay() {
        setStep(returnStep);
        returnStep = 'main';
      },
      retryPreLogin,
      handleCarrierLogin,
      // Calls without an argument, so that a press event handed over by a button cannot be taken
      // for the consent flag that switchToWechat passes.
      handleWechatLogin: () => handleWechatLogin(),
    },
  };
}
