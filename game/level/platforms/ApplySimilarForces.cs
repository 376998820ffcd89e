/// Carries along whoever stands on a moving platform.
public class ApplySimilarForces : Behaviour;
