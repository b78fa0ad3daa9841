// Stands in for the affiliate network's tracking script. The app only loads it and calls no function.
