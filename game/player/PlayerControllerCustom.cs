// later: the hero.
public class PlayerControllerCustom : Custom2DController
{
    public TransformationManager TransformationManager { get; set; }
    public SoulReferences underworldSoul;

    /// Shown in a cutscene: nothing can hurt it.
    public bool HollywoodMode { get; set; }

    public Vector3 TeamIconOffset, lifeBarIconOffset;
    public bool canAirDash;
    public bool wallJumpDoneSinceLastGrounded { get; set; }

    public void ResetAvailableAirDash() { }
    public void ActivateCape(bool active) { }
    public void UnspawnArrowIcon() { }
}
