/// Shows its targets only in some kinds of scenes.
public class DisableDependingOnMapType : Behaviour
{
    public SceneObject[] targets = [];
    public CustomSceneManager.MapType[] enableIfInThisType = [];

    public override void OnFrame() => Targets.Switch(targets, Array.IndexOf(enableIfInThisType, CustomSceneManager.CurrentMapType) >= 0);
}
