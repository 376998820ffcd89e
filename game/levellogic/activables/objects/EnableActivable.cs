/// Switches objects, components and renderers on and off, and the physics of bodies. A `Reference` is switched itself, not its members.
public class EnableActivable : ReferenceActivable
{
    public bool useStartActiveOnInit = true;        // when this component is switched on, it sets its targets to `startActive`
    public bool startActive;

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference), typeof(Renderer), typeof(Behaviour), typeof(RigidBody)];

    public override void OnEnabled()
    {
        SwitchesOnAndOff<Renderer>((on, renderer) => renderer.Enabled = on);
        SwitchesOnAndOff<Behaviour>((on, behaviour) => behaviour.Enabled = on);
        SwitchesOnAndOff<SceneObject>((on, thing) => thing.Active = on);
        SwitchesOnAndOff<RigidBody>((on, body) => body.IsKinematic = !on);
        base.OnEnabled();
    }

    void SwitchesOnAndOff<T>(Action<bool, T> set) where T : EngineObject
    {
        ActsOn(set);
        if (useStartActiveOnInit) Prepares<T>(target => set(startActive, target));
    }
}
