/// Reports when something comes into this zone or bumps into this object. For trip wires, and for lanterns that heroes strike.
public class CollisionSwitchCondition : SwitchCondition, IChecked
{
    public bool onlyActivateFirstTime = true;       // stays on after the first touch; if off, each touch is a pulse
    public float cooldown = 0.5f;                   // seconds in which the same thing doesn't count again
    public bool globalCooldown;                     // during the cooldown, other things don't count either
    public bool getCenterOfPlayers;                 // the middle of the team must be inside, and touches don't count
    public CollisionOptions options = new();

    readonly HashSet<SceneObject> gos = new();
    bool locked;

    public IEnumerable<Mistake> SetupMistakes() => options.SetupMistakes(this, nameof(options), getCenterOfPlayers);

    public override void OnStart() => options.InitColliders(this);

    public override void OnEnabled()
    {
        StopRoutines();
        locked = false;
        gos.Clear();
    }

    public override void OnTriggerEnter(Contact contact)
    {
        if (options.isTrigger) OnTouch(contact.Other);
    }

    public override void OnCollisionEnter(Contact contact)
    {
        if (!options.isTrigger) OnTouch(contact.Other);
    }

    void OnTouch(Collider other)
    {
        if (getCenterOfPlayers || locked || gos.Contains(other.Object) || !options.CheckOptions(other, false)) return;
        Run(globalCooldown ? LockForCooldown() : IgnoreForCooldown(other.Object));
        OnConditionChanged(true, !onlyActivateFirstTime);
    }

    /// Reports a touch that something else has noticed.
    public void ReportTouch() => OnConditionChanged(true, !onlyActivateFirstTime);

    public override void OnFrame()
    {
        if (!getCenterOfPlayers || locked || !options.ContainsCenterOfPlayers(false)) return;
        if (globalCooldown) Run(LockForCooldown());
        OnConditionChanged(true, !onlyActivateFirstTime);
    }

    IEnumerator<Wait> LockForCooldown()
    {
        locked = true;
        if (cooldown > 0) yield return Wait.Seconds(cooldown);
        locked = false;
    }

    IEnumerator<Wait> IgnoreForCooldown(SceneObject other)
    {
        gos.Add(other);
        if (cooldown > 0) yield return Wait.Seconds(cooldown);
        gos.Remove(other);
    }
}
