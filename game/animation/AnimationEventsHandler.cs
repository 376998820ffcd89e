// later: root motion, the events of clips and the ghost trail.
public class AnimationEventsHandler : Behaviour
{
    public List<Animator> attachedFxAnimators = new();
    public SkeletonGhost skeletonGhost;

    /// Turns the character in the next frame, when the picture has turned.
    public void FlipCharacter() => TavikUtility.RunNextFrame(() =>
    {
        if (this != null && GetAbove<CustomBehavior>() is var character && character != null) character.FlipCharacter(false);
    });

    public bool OverrideForces() => false;
    public bool OverrideForcesWithMovement() => false;
    public bool OverrideForcesWithYMovement() => false;
    public void AddOffsetToNextTavikBoxPos(Vector2 offset) { }
    public void ResetTavikBox() { }
    public void SetCannotMoveTavikBox() { }
    public void EnableGhostingFromController() { }
    public void DisableGhosting() { }
}
