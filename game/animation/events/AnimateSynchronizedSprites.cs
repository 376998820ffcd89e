/// Marks an object whose sprites are animated in step.
public class AnimateSynchronizedSprites : Behaviour;
