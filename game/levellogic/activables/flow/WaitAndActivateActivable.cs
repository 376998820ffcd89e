/// Walks a list of other activables with a wait before each, once for each of its targets. Activating and deactivating it are the same,
/// and a new walk leaves the old ones running.
public class WaitAndActivateActivable : ReferenceActivable
{
    public class Activation
    {
        public float sequentialDelay;               // seconds after the step before; at least a frame
        [Needed] public Activable activable;
        public bool activate = true;
        public bool overrideReference;              // the activable acts on the walk's target from then on
    }

    public Activation[] activation = [];
    public bool unscaledTime;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference), typeof(EngineObject)];

    // A `Reference` is handed on as it is.
    public override void OnEnabled()
    {
        ActsOn<EngineObject>(PerformAction);
        base.OnEnabled();
    }

    public void PerformAction(bool activated, EngineObject parameter) => Run(Walk(parameter));

    IEnumerator<Wait> Walk(EngineObject target)
    {
        foreach (var step in activation)
        {
            yield return unscaledTime ? Wait.RealSeconds(step.sequentialDelay) : Wait.Seconds(step.sequentialDelay);
            if (step.overrideReference && step.activable is ReferenceActivable aimed) aimed.references = [target];
            Set(step.activable, step.activate);
        }
    }
}
