export default {
  'notifications-completed-group': "The group is full and you can't send requests right now",
};
