namespace ScriptActions;

/// Turns and scales a thing to new values, each over its own time.
public class ChangeTransformOverTime : ScriptAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    public ScriptEvent endEvent;                                // sent when both the rotation and the scale have reached their new values
    public bool changeRotation;
    public ScriptVariable<Vector3> newRotation = new();         // degrees, in the world
    public bool fromCurrentRotation = true;                     // off: the turn always begins at 0 degrees
    public ScriptVariable<float> timeToChangeRotation = new();  // seconds; 0: at once
    public bool changeScale;
    public ScriptVariable<Vector3> newScale = new();
    public bool fromCurrentScale = true;
    public ScriptVariable<float> timeToChangeScale = new();
    public Curve scaleChangeCurve;                              // share of the change that is done; the curve's input is the share of `timeToChangeScale` that has passed. Not set: an even change

    Transform toChange;
    float startTime;
    Quaternion rotationFrom = Quaternion.Identity;
    Vector3 startScale;

    public override void OnEnter()
    {
        if (!ObjectOf(targetObject).Is(out var changed))
        {
            Finish();
            return;
        }
        (toChange, startTime) = (changed.Transform, Clock.Now);
        if (changeRotation && fromCurrentRotation) rotationFrom = toChange.Rotation;
        if (changeScale && fromCurrentScale) startScale = toChange.LocalScale;
    }

    public override void OnFrame()
    {
        if (toChange == null) return;
        float time = Clock.Now - startTime, turned = MathF.Min(CameraBlends.Progress(time, timeToChangeRotation.value), 1), scaled = MathF.Min(CameraBlends.Progress(time, timeToChangeScale.value), 1);
        if (changeRotation && !newRotation.IsNone) toChange.Rotation = Quaternion.Lerp(rotationFrom, Angles.ToRotation(newRotation.value), turned);
        if (changeScale && !newScale.IsNone) toChange.LocalScale = startScale + (newScale.value - startScale) * CameraBlends.EaseBy(scaleChangeCurve, scaled);
        if (changeRotation && turned < 1 || changeScale && scaled < 1) return;
        RunsEachFrame = false;
        Send(endEvent);
    }
}
