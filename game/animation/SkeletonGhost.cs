// later: the trail of pictures behind a character.
public class SkeletonGhost : Behaviour;
