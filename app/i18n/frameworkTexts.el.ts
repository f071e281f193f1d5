/*
 * Supplies Greek for the log-in and the card group, while the self-service group is borrowed whole
 * from British English. To translate that group, replace the reference with an object of its own;
 * editing through it would alter the English too. The annotation with FrameworkTexts has the
 * compiler check the Greek and the borrowed part alike.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * Names in double braces are placeholders and not words, so they stay in English letters exactly
 * as spelt. The colon in moreCards and fewerCards lets the group name follow in whatever form it
 * arrives, without having to agree with the word before it. A count of 4 in the 'other' form reads
 * '4 κάρτες', while the 'one' form has its 1 written out and takes no count.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Διακομιστής',
    email: 'Email',
    password: 'Κωδικός πρόσβασης',
    noInternet: 'Για να συνδεθείτε, χρειάζεστε σύνδεση στο διαδίκτυο.',
    invalidCredentials: 'Δεν αναγνωρίσαμε αυτό το email ή/και τον κωδικό πρόσβασης.',
    unknownError: 'Παρουσιάστηκε άγνωστο σφάλμα. Δοκιμάστε ξανά.',
    back: 'Πίσω',
    login: 'Σύνδεση',
    loginEmailAndPass: 'Σύνδεση με email και κωδικό πρόσβασης',
    loggingIn: 'Γίνεται σύνδεση…',
    welcome: 'Καλώς ήρθατε',
    needHelpLoggingIn: 'Χρειάζεστε βοήθεια για να συνδεθείτε;',
    loginHelp: 'Βοήθεια για τη σύνδεση',
    passwordReset: 'Επαναφορά κωδικού πρόσβασης',
    sendPasswordReset: 'Αποστολή email επαναφοράς',
    emailHelp: 'Βοήθεια για το email',
    notSureTitle: 'Δεν είστε σίγουροι ποιο email να χρησιμοποιήσετε;',
    notSureDesc:
      'Πρώτα πρέπει ένας προπονητής να σας προσθέσει στη λίστα της ομάδας μαζί με τη διεύθυνση email σας. Στη συνέχεια θα λάβετε ένα email από την Ostrel με οδηγίες για τη δημιουργία του λογαριασμού σας.',
    didntReceiveTitle: 'Δεν λάβατε email από την Ostrel;',
    didntReceiveDesc:
      'Πρώτα απ’ όλα, ελέγξτε τον φάκελο ανεπιθύμητης αλληλογραφίας. Αν δεν είναι εκεί, επικοινωνήστε με τον προπονητή σας για να βεβαιωθείτε ότι το email σας έχει καταχωριστεί σωστά στη λίστα της Ostrel.',
    stillHavingTroubleTitle: 'Εξακολουθείτε να έχετε πρόβλημα;',
    stillHavingTroubleDesc: `Στείλτε μας email στη διεύθυνση ${settings.supportEmail} και θα σας βοηθήσουμε να συνδεθείτε.`,
    resetSuccessful: 'Η επαναφορά ολοκληρώθηκε. Ελέγξτε το email σας.',
    resetFailed: 'Η επαναφορά απέτυχε. Ελέγξτε τη διεύθυνση email σας και δοκιμάστε ξανά.',
    resettingPassword: 'Γίνεται επαναφορά του κωδικού…',
    backdoorUserID: 'Αναγνωριστικό χρήστη Backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Περισσότερα: {{groupName}}',
      fewerCards: 'Λιγότερα: {{groupName}}',
      card: 'κάρτα',
      cards: 'κάρτες',
      numberOfCards: { one: '1 κάρτα', other: '{{count}} κάρτες' },
      cardsWithNoData: { one: '1 κάρτα χωρίς δεδομένα', other: '{{count}} κάρτες χωρίς δεδομένα' },
    },
  },
  selfService: english.selfService,
};
