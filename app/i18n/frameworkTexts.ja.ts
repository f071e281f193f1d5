/*
 * Contains the complete Japanese wording, self-service help included, with no fallback to English.
 * New or reworded English texts must be translated here by hand.
 */
import { settings } from '@/settings';
import type { FrameworkTexts } from './textTables';

/**
 * Shared by the two error messages at the end of the table so that they cannot drift apart.
 * Declared first because the table reads it while the module loads.
 */
const helpCenterUnreachable =
  'Ostrelのヘルプセンターに接続できませんでした。接続を確認して、もう一度お試しください。';

/**
 * Japanese has a single plural form, so the card counts have only 'other': a count of 1 reads
 * '1枚のカード' and a count of 3 '3枚のカード'. For the same reason card and cards are the same word.
 * Placeholders go by name and not by position, which lets the group name come first in its
 * sentence, where the European tables put it last.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'サーバー',
    email: 'メールアドレス',
    password: 'パスワード',
    noInternet: 'ログインするには、インターネットに接続してください。',
    invalidCredentials: 'メールアドレスまたはパスワードが正しくありません。',
    unknownError: '不明なエラーが発生しました。もう一度お試しください。',
    back: '戻る',
    login: 'ログイン',
    loginEmailAndPass: 'メールアドレスとパスワードでログイン',
    loggingIn: 'ログインしています…',
    welcome: 'ようこそ',
    needHelpLoggingIn: 'ログインでお困りですか？',
    loginHelp: 'ログインのヘルプ',
    passwordReset: 'パスワードの再設定',
    sendPasswordReset: '再設定メールを送信',
    emailHelp: 'メールアドレスのヘルプ',
    notSureTitle: 'どのメールアドレスを使えばよいかわかりませんか？',
    notSureDesc:
      'まず、コーチがあなたをチームの名簿に追加し、メールアドレスを登録する必要があります。そのあと、アカウントの設定方法を記載したメールがOstrelから届きます。',
    didntReceiveTitle: 'Ostrelからのメールが届きませんか？',
    didntReceiveDesc:
      'まず、迷惑メールフォルダをご確認ください。見つからない場合は、Ostrelの名簿に正しいメールアドレスが登録されているか、コーチにお問い合わせください。',
    stillHavingTroubleTitle: 'まだ解決しませんか？',
    stillHavingTroubleDesc: `${settings.supportEmail} までメールでご連絡ください。ログインできるようお手伝いします。`,
    resetSuccessful: '再設定を受け付けました。メールをご確認ください。',
    resetFailed: '再設定できませんでした。メールアドレスを確認して、もう一度お試しください。',
    resettingPassword: 'パスワードを再設定しています…',
    backdoorUserID: 'バックドアのユーザーID',
    backdoor: 'バックドア',
  },
  sylvo: {
    cardGroup: {
      moreCards: '{{groupName}}をもっと見る',
      fewerCards: '{{groupName}}の表示を減らす',
      card: 'カード',
      cards: 'カード',
      numberOfCards: { other: '{{count}}枚のカード' },
      cardsWithNoData: { other: 'データのないカード' },
    },
  },
  selfService: {
    errorMessage: helpCenterUnreachable,
    emailOstrelSupport: 'Ostrelサポートにメールする',
    viewKnowledgeBase: 'ナレッジベースを見る',
    unableToEmailOstrelSupport:
      'Ostrelサポートにメールを送信できません。メールアプリはインストールされていますか？',
    unableToViewKnowledgeBase: 'ナレッジベースを表示できません。ブラウザはインストールされていますか？',
    callOstrelSupport: 'Ostrelサポートに電話する',
    errorScreen: { errorMessage: helpCenterUnreachable },
  },
};
