export default {
  UserPost: {
    header: "{{fullName}}'s Groups",
    noResult: 'There are no open groups here',
    gone: 'This person is no longer on Mivelo',
  },
};
