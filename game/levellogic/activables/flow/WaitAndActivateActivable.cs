/// Goes through a list of activables with a wait before each, once for each of its targets. It does the same when deactivated,
/// and a new run doesn't stop earlier ones.
public class WaitAndActivateActivable : ReferenceActivable
{
    public class Activation
    {
        public float sequentialDelay;               // seconds after the step before; at least a frame
        [Needed] public Activable activable;
        public bool activate = true;
        public bool overrideReference;              // from then on, the activable acts on the target of this run
    }

    public Activation[] activation = [];
    public bool unscaledTime;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference), typeof(EngineObject)];

    // A `Reference` counts as a single target.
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
