/// An empty level for tests of switches. Things are wired while the level is off. Then all of them start together.
public abstract class WiringTest : PlayTest
{
    /// A condition that the test switches by hand.
    protected class Lever : SwitchCondition
    {
        public void Hold(bool status) => OnConditionChanged(status, false);
        public void Pulse() => OnConditionChanged(true, true);
    }

    /// Writes "+" for each activation and "-" for each deactivation.
    protected class Pen : Activable
    {
        public string written = "";
        public Action then;

        public override void Activate()
        {
            written += "+";
            then?.Invoke();
        }

        public override void Deactivate() => written += "-";
    }

    protected readonly SceneObject level;

    protected WiringTest()
    {
        var managers = new SceneObject("Managers");
        managers.Add<EventManager>();
        managers.Add<DelayableManager>();
        level = new("Level") { Active = false };
    }

    protected T Make<T>(Action<T> set = null, string name = null) where T : Component, new()
    {
        var made = new SceneObject(name ?? typeof(T).Name, level.Transform).Add<T>();
        set?.Invoke(made);
        return made;
    }

    protected Switch Wire(Activable to, params SwitchCondition[] conditions) => Make<Switch>(s =>
    {
        s.conditions = [.. conditions.Select(each => new Switch.Condition { trigger = each })];
        s.activations = [new() { activable = to, activate = true }];
    });

    /// Records what a switch with only this condition does.
    protected Pen Heard(SwitchCondition condition)
    {
        var pen = Make<Pen>();
        Wire(pen, condition);
        return pen;
    }

    protected void Begin() => level.Active = true;

    protected static void OffAndOn(Behaviour behaviour)
    {
        behaviour.Enabled = false;
        behaviour.Enabled = true;
    }
}
