// later: the hero.
public class PlayerControllerCustom : Custom2DController
{
    public TransformationManager TransformationManager { get; set; }
}
