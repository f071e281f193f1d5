import SingleSelect from './SingleSelect.component';

/** The same field, for a choice that is looked up in a list. */
export default SingleSelect;
