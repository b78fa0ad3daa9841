// Stands in for the global site tag, which counts what the page puts into `dataLayer`: here it can be read.
