/** The gap above an option section that has no title. */
export enum SectionTopPadding {
  Small = 'Small',
  Medium = 'Medium',
}
