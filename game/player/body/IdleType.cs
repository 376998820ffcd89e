/// How a hero stands: the animator knows the numbers.
public enum IdleType { normal = 0, pushedFront = 1, pushedBack = 2, waiting = 3, sliding = 4 }
