// later: the hero.
public class PlayerControllerCustom : Custom2DController
{
    public TransformationManager TransformationManager { get; set; }
    public SoulReferences underworldSoul;

    /// Shown in a cutscene: nothing can hurt it.
    public bool HollywoodMode { get; set; }
}
