/// The ways in which a hero stands still. The animator uses these numbers.
public enum IdleType { normal = 0, pushedFront = 1, pushedBack = 2, waiting = 3, sliding = 4 }
