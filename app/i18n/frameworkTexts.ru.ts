/*
 * Supplies the framework's texts in Russian. It is plain data apart from two things: the support
 * address is put into its sentence from the settings while the module loads, and one sentence
 * serves two keys. Names in double braces, such as `{{groupName}}`, are filled in when a text is
 * looked up, so they keep their English spelling.
 */
import { settings } from '@/settings';
import type { FrameworkTexts } from './textTables';

/**
 * Stands under both `errorMessage` and `errorScreen.errorMessage` of the self-service texts, so
 * that the two can't drift apart.
 */
const helpCenterUnreachable =
  'Не удалось подключиться к справочному центру Ostrel. Проверьте соединение и попробуйте ещё раз.';

/**
 * The type makes the compiler reject a missing key, while `one` may be left out of a plural. The
 * `one` texts have their number written in and are right for exactly 1: a rule that also chose
 * `one` for 21, as Russian grammar does, would show "1 карточка" for 21 cards. With `other`, a
 * count of 3 reads "Карточек: 3".
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Сервер',
    email: 'Эл. почта',
    password: 'Пароль',
    noInternet: 'Чтобы войти, подключитесь к интернету.',
    invalidCredentials: 'Неверный адрес эл. почты или пароль.',
    unknownError: 'Произошла неизвестная ошибка. Попробуйте ещё раз.',
    back: 'Назад',
    login: 'Войти',
    loginEmailAndPass: 'Войти по эл. почте и паролю',
    loggingIn: 'Выполняется вход…',
    welcome: 'Добро пожаловать',
    needHelpLoggingIn: 'Не получается войти?',
    loginHelp: 'Помощь со входом',
    passwordReset: 'Сброс пароля',
    sendPasswordReset: 'Сбросить пароль',
    emailHelp: 'Помощь с эл. почтой',
    notSureTitle: 'Не знаете, какой адрес указать?',
    notSureDesc:
      'Сначала тренер должен добавить вас в состав команды и указать ваш адрес эл. почты. После этого вы получите письмо от Ostrel с инструкциями по настройке аккаунта.',
    didntReceiveTitle: 'Не пришло письмо от Ostrel?',
    didntReceiveDesc:
      'Прежде всего проверьте папку «Спам». Если письма там нет, попросите тренера проверить, правильно ли указан ваш адрес в составе команды в Ostrel.',
    stillHavingTroubleTitle: 'Всё ещё не получается?',
    stillHavingTroubleDesc: `Напишите нам на ${settings.supportEmail}, и мы поможем вам войти.`,
    resetSuccessful: 'Готово! Проверьте почту.',
    resetFailed: 'Не удалось сбросить пароль. Проверьте адрес эл. почты и попробуйте ещё раз.',
    resettingPassword: 'Сброс пароля…',
    backdoorUserID: 'ID пользователя Backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Показать больше: {{groupName}}',
      fewerCards: 'Показать меньше: {{groupName}}',
      card: 'карточка',
      cards: 'карточки',
      // The lookup knows no Russian forms for two to four: these read the same for every number.
      numberOfCards: { one: '1 карточка', other: 'Карточек: {{count}}' },
      cardsWithNoData: { one: '1 карточка без данных', other: 'Карточек без данных: {{count}}' },
    },
  },
  selfService: {
    errorMessage: helpCenterUnreachable,
    emailOstrelSupport: 'Написать в поддержку Ostrel',
    viewKnowledgeBase: 'Открыть базу знаний',
    unableToEmailOstrelSupport:
      'Не удалось написать в поддержку Ostrel. Установлено ли у вас почтовое приложение?',
    unableToViewKnowledgeBase: 'Не удалось открыть базу знаний. Установлен ли у вас браузер?',
    callOstrelSupport: 'Позвонить в поддержку Ostrel',
    errorScreen: { errorMessage: helpCenterUnreachable },
  },
};
