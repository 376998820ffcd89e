/// Marks an object whose sprites are animated together. No code uses this mark.
public class AnimateSynchronizedSprites : Behaviour;
