/// Shows its targets only if a player has a pad, or only if no player has one.
public class DisableDependingOnController : Behaviour
{
    public enum DisableCondition { NoController = 0, AtLeastOneController = 1 }

    public SceneObject[] targets = [];
    public DisableCondition disableCondition;

    public override void OnWake() => targets.SetActive(false);

    public override void OnFrame()
    {
        bool hasPad = InputVisual.singleton.Is(out var visual) && visual.AsValidControllerConnected;
        targets.SetActive(disableCondition != (hasPad ? DisableCondition.AtLeastOneController : DisableCondition.NoController));
    }
}
