// Stands in for the affiliate network's tracking script, which watches visits by itself: the app calls nothing of it.
