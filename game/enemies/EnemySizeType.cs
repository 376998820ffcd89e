/// How enemies are grouped. Stored data contain these numbers.
public enum EnemySizeType { little = 0, average = 1, big = 2, distance = 3, flying = 4, immobile = 5, charging = 6, ENUM_COUNT = 7 }
