/*
 * Supplies the framework's texts in Simplified Chinese, with the British English table filling in
 * part of the self-service texts. The plurals have `other` alone, since the noun doesn't change
 * with the number: a count of 1 reads "1 张卡片".
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * In `selfService` the English texts are spread first and `errorScreen` follows, so the Chinese
 * sentence wins. In the opposite order the English error screen would replace it. The remaining
 * self-service texts, `errorMessage` among them, stay English.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: '服务器',
    email: '电子邮箱',
    password: '密码',
    noInternet: '您需要连接互联网才能登录。',
    invalidCredentials: '电子邮箱或密码不正确。',
    unknownError: '发生未知错误，请重试。',
    back: '返回',
    login: '登录',
    loginEmailAndPass: '使用电子邮箱和密码登录',
    loggingIn: '正在登录…',
    welcome: '欢迎',
    needHelpLoggingIn: '登录时需要帮助？',
    loginHelp: '登录帮助',
    passwordReset: '重置密码',
    sendPasswordReset: '发送密码重置邮件',
    emailHelp: '电子邮箱帮助',
    notSureTitle: '不确定该使用哪个电子邮箱？',
    notSureDesc:
      '教练必须先将您添加到球队名单中，并填写您的电子邮箱地址。之后，您会收到 Ostrel 发来的电子邮件，其中包含账户设置说明。',
    didntReceiveTitle: '没有收到 Ostrel 的电子邮件？',
    didntReceiveDesc:
      '首先，请检查您的垃圾邮件文件夹。如果邮件不在其中，请联系您的教练，确认 Ostrel 名单中您的电子邮箱地址填写无误。',
    stillHavingTroubleTitle: '仍有问题？',
    stillHavingTroubleDesc: `请发送电子邮件至 ${settings.supportEmail}，我们会帮助您登录。`,
    resetSuccessful: '重置成功，请查看您的电子邮箱。',
    resetFailed: '重置失败，请检查您的电子邮箱地址，然后重试。',
    resettingPassword: '正在重置密码…',
    backdoorUserID: '后门用户 ID',
    backdoor: '后门',
  },
  sylvo: {
    cardGroup: {
      moreCards: '更多{{groupName}}',
      fewerCards: '更少{{groupName}}',
      card: '卡片',
      cards: '卡片',
      numberOfCards: { other: '{{count}} 张卡片' },
      cardsWithNoData: { other: '{{count}} 张卡片无数据' },
    },
  },
  selfService: {
    ...english.selfService,
    errorScreen: { errorMessage: '我们无法连接到 Ostrel 帮助中心，请检查您的网络连接，然后重试。' },
  },
};
