/// Does nothing; scenes still carry it.
public class HashTableSortKeysfromValues : Behaviour;

/// Does nothing, but old data still names it.
public class FirstUpdateGameValue;
