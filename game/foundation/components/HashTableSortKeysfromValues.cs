/// Does nothing; scenes still carry it.
public class HashTableSortKeysfromValues : Behaviour;

/// Stands in old data.
public class FirstUpdateGameValue;
