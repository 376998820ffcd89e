/// Switches activables on or off, one after the other, with a wait before each. The whole list runs once for each object in `references`.
/// The list also runs when this activable is deactivated, and a new run doesn't stop earlier ones.
public class WaitAndActivateActivable : ReferenceActivable
{
    public class Activation
    {
        public float sequentialDelay;               // seconds to wait before this activation; at least a frame
        [Needed] public Activable activable;
        public bool activate = true;
        public bool overrideReference;              // the activable gets a new target for good: the object for which the list is running
    }

    public Activation[] activation = [];
    public bool unscaledTime;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference), typeof(EngineObject)];

    // For a `Reference` in `references`, the list runs only once, not once for each object that the `Reference` stands for.
    public override void OnEnabled()
    {
        ActsOn<EngineObject>(PerformAction);
        base.OnEnabled();
    }

    public void PerformAction(bool activated, EngineObject parameter) => Run(RunSteps(parameter));

    IEnumerator<Wait> RunSteps(EngineObject target)
    {
        foreach (var step in activation)
        {
            yield return unscaledTime ? Wait.RealSeconds(step.sequentialDelay) : Wait.Seconds(step.sequentialDelay);
            if (step.overrideReference && step.activable is ReferenceActivable aimed) aimed.references = [target];
            Set(step.activable, step.activate);
        }
    }
}
