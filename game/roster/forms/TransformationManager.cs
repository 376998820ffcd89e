// later: the change between a hero and its forms.
public class TransformationManager : Behaviour
{
    public List<SceneObject> gameObjects = new();                      // the hero comes first here too
    public bool holdButton;                                             // the form lasts while the button is held

    public Custom2DController[] Controllers { get; set; } = [];         // the hero comes first
    public bool IsTransformed { get; set; }
    public bool IsInTransitionTransform_In { get; set; }
    public bool IsInTransitionTransform_Out { get; set; }

    public void OnDeath(SceneObject killer) { }
    public void KillMainPlayer(SceneObject form) { }
    public void EndTransitionTransformIN() { }
    public void EndTransitionTransformOUT() { }
    public void EffectiveStartTransitionIN() { }
    public void EffectiveStartTransitionOUT(object fastRun, bool force) { }
    public void EffectiveEndTransitionOUT() => IsTransformed = IsInTransitionTransform_Out = false;
    public void UpdateControllers() => Controllers = [.. gameObjects.Select(static each => each.Get<Custom2DController>())];
}
