/*
 * Pairs the English labels with hand-written tables in other languages, grouped by where the words
 * come from: one group for the general controls, one for the log-in. The English object does
 * double duty. It is the 'en' entry itself, and its keys give the type that the other tables are
 * checked against. A lookup goes by language, then group, then key, so de, controls, search gives
 * 'Suchen'. The check happens wholly at compile time: a new English key stops the build until each
 * language here has it, and a key misspelt in a translation is refused too.
 */
import { logInLabels } from '@/quorvel/components/texts/texts';
import { controlTexts } from '@/sylvo/components/texts/texts';
import type { supportedLocaleTranslations } from './supportedLocaleTranslations';

/**
 * Holds the two imported objects by reference, so a change to an English wording shows up under
 * 'en' with no edit here. The property names chosen on this line are the group names that each
 * translation has to repeat.
 */
const english = { controls: controlTexts, logInLabels };

/**
 * Takes only the keys from the English and lets each value be a plain string, so a translation
 * need not equal the English wording even if that is typed as a literal. With 'satisfies' at the
 * end of the table, the exported object is checked against this and still keeps its own inferred
 * keys. Language codes left out of Language have no entry: 'es-MX' must be turned into a code that
 * is in the table before the lookup.
 */
type Labels = { [Group in keyof typeof english]: Record<keyof (typeof english)[Group], string> };
/** Those that the log-in speaks. The others repeat one of them. */
type Language = Exclude<keyof typeof supportedLocaleTranslations, 'en-GB' | 'es-ES' | 'es-MX'>;

/** What a screen reader says of the framework's controls. Its own tables have no place for that. */
export const frameworkLabels = {
  en: english,
  de: {
    controls: {
      clear: 'Löschen',
      dismiss: 'Ausblenden',
      dismissAlert: 'Blendet die Meldung aus',
      loading: 'Wird geladen',
      search: 'Suchen',
    },
    logInLabels: {
      email: 'E-Mail-Adresse eingeben',
      password: 'Passwort eingeben',
      logIn: 'Anmelden',
      error: 'Fehler bei der Anmeldung',
    },
  },
  el: {
    controls: {
      clear: 'Απαλοιφή',
      dismiss: 'Απόρριψη',
      dismissAlert: 'Απόρριψη της ειδοποίησης',
      loading: 'Φόρτωση',
      search: 'Αναζήτηση',
    },
    logInLabels: {
      email: 'Πεδίο email',
      password: 'Πεδίο κωδικού πρόσβασης',
      logIn: 'Σύνδεση',
      error: 'Σφάλμα σύνδεσης',
    },
  },
  es: {
    controls: {
      clear: 'Borrar',
      dismiss: 'Descartar',
      dismissAlert: 'Descarta el aviso',
      loading: 'Cargando',
      search: 'Buscar',
    },
    logInLabels: {
      email: 'Campo de correo electrónico',
      password: 'Campo de contraseña',
      logIn: 'Iniciar sesión',
      error: 'Error al iniciar sesión',
    },
  },
  fr: {
    controls: {
      clear: 'Effacer',
      dismiss: 'Fermer',
      dismissAlert: 'Ferme le message',
      loading: 'Chargement',
      search: 'Rechercher',
    },
    logInLabels: {
      email: 'Champ de l’adresse e-mail',
      password: 'Champ du mot de passe',
      logIn: 'Se connecter',
      error: 'Erreur de connexion',
    },
  },
  it: {
    controls: {
      clear: 'Cancella',
      dismiss: 'Chiudi',
      dismissAlert: 'Chiude l’avviso',
      loading: 'Caricamento',
      search: 'Cerca',
    },
    logInLabels: {
      email: 'Campo e-mail',
      password: 'Campo password',
      logIn: 'Accedi',
      error: 'Errore di accesso',
    },
  },
  nl: {
    controls: {
      clear: 'Wissen',
      dismiss: 'Sluiten',
      dismissAlert: 'Sluit de melding',
      loading: 'Laden',
      search: 'Zoeken',
    },
    logInLabels: {
      email: 'Veld voor e-mailadres',
      password: 'Veld voor wachtwoord',
      logIn: 'Inloggen',
      error: 'Fout bij inloggen',
    },
  },
  ja: {
    controls: {
      clear: '消去',
      dismiss: '閉じる',
      dismissAlert: 'お知らせを閉じます',
      loading: '読み込み中',
      search: '検索',
    },
    logInLabels: {
      email: 'メールアドレスの入力',
      password: 'パスワードの入力',
      logIn: 'ログイン',
      error: 'ログインエラー',
    },
  },
  ru: {
    controls: {
      clear: 'Очистить',
      dismiss: 'Закрыть',
      dismissAlert: 'Закрывает уведомление',
      loading: 'Загрузка',
      search: 'Поиск',
    },
    logInLabels: {
      email: 'Поле эл. почты',
      password: 'Поле пароля',
      logIn: 'Войти',
      error: 'Ошибка входа',
    },
  },
  'pt-BR': {
    controls: {
      clear: 'Limpar',
      dismiss: 'Dispensar',
      dismissAlert: 'Dispensa o aviso',
      loading: 'Carregando',
      search: 'Buscar',
    },
    logInLabels: {
      email: 'Campo de e-mail',
      password: 'Campo de senha',
      logIn: 'Entrar',
      error: 'Erro ao entrar',
    },
  },
  'pt-PT': {
    controls: {
      clear: 'Limpar',
      dismiss: 'Ignorar',
      dismissAlert: 'Fecha o aviso',
      loading: 'A carregar',
      search: 'Pesquisar',
    },
    logInLabels: {
      email: 'Campo de e-mail',
      password: 'Campo de palavra-passe',
      logIn: 'Iniciar sessão',
      error: 'Erro ao iniciar sessão',
    },
  },
  'zh-CN': {
    controls: {
      clear: '清除',
      dismiss: '关闭',
      dismissAlert: '关闭提示',
      loading: '正在加载',
      search: '搜索',
    },
    logInLabels: {
      email: '电子邮箱输入框',
      password: '密码输入框',
      logIn: '登录',
      error: '登录错误',
    },
  },
} satisfies Record<Language, Labels>;
