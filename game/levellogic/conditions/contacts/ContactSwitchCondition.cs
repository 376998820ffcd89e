/// Is on while somebody is in its zone, for example on a pressure plate.
public class ContactSwitchCondition : SwitchCondition, IChecked
{
    public bool getCenterOfPlayers;                 // the middle of the team must be inside, and touches don't count
    public CollisionOptions options = new();
    public float checkEvery = 0.25f;                // seconds between two checks of where the team's middle is

    readonly List<Collider> colliders = new();
    Routine check;
    float nextCheck;

    public IEnumerable<Mistake> SetupMistakes() => options.SetupMistakes(this, nameof(options), getCenterOfPlayers);

    public override void OnStart() => options.InitColliders(this);

    // While it was off, it reported nothing and may have missed somebody leaving.
    public override void OnEnabled()
    {
        if (getCenterOfPlayers)
        {
            if (LastStatus) check = Run(WaitForCenterToLeave());
            return;
        }
        RemoveCollidersOutside();
        if (colliders.Count > 0) HoldWhileOccupied();
        else if (LastStatus) OnConditionChanged(false, false);
    }

    public override void OnDisabled() => check.Stop();

    public override void OnTriggerEnter(Contact contact)
    {
        if (getCenterOfPlayers || !options.CheckOptions(contact.Other, false) || colliders.Contains(contact.Other)) return;
        colliders.Add(contact.Other);
        if (colliders.Count == 1 || Enabled && !check.IsRunning) HoldWhileOccupied();
    }

    // A hero who rides has left his own body where he got on, hidden and on another layer. That body doesn't count.
    bool IsAnybodyThere
    {
        get
        {
            foreach (var each in colliders)
                if (each != null && options.layers.Has(each.Layer) && !IsLeftBehind(each)) return true;
            return false;
        }
    }

    // If only ridden beasts count, a beast whose rider has got off doesn't.
    bool IsLeftBehind(Collider beast) => options.controllerType == CustomControllerType.Controlled
        && beast.GetAbove<Custom2DController>().Is(out var character) && character.stateMachine is ControlledStateMachine { HasRider: false };

    public override void OnTriggerExit(Contact contact)
    {
        if (colliders.Count == 0) return;
        if (!IsTouchedBy(contact.Other)) colliders.Remove(contact.Other);
        RemoveCollidersOutside();
    }

    void HoldWhileOccupied()
    {
        OnConditionChanged(true, false);
        check.Stop();
        if (Enabled) check = Run(WaitForAllToLeave());
    }

    IEnumerator<Wait> WaitForAllToLeave()
    {
        while (IsAnybodyThere)
        {
            colliders.RemoveAll(static each => each == null);
            yield return Wait.NextFrame;
        }
        OnConditionChanged(false, false);
    }

    bool IsTouchedBy(Collider other)
    {
        foreach (var zone in options.colliders)
            if (zone != null && zone.IsTouching(other)) return true;
        return false;
    }

    // Compares shapes too, because a zone that has just been switched on has no contacts yet.
    void RemoveCollidersOutside()
    {
        for (int i = colliders.Count - 1; i >= 0; i--)
            if (!IsTouchedBy(colliders[i]) && !Overlaps(colliders[i]) || IsOff(colliders[i])) colliders.RemoveAt(i);
    }

    static bool IsOff(Collider collider) => collider == null || !collider.IsOnAndActive;

    bool Overlaps(Collider other)
    {
        foreach (var zone in options.colliders)
            if (!IsOff(zone) && !IsOff(other) && options.layers.Has(other.Layer) && zone.DistanceTo(other).IsOverlapped) return true;
        return false;
    }

    public override void OnFrame()
    {
        if (check.IsRunning) return;
        if (!getCenterOfPlayers)
        {
            if (colliders.Count > 0 && IsAnybodyThere) HoldWhileOccupied();
            return;
        }
        if (nextCheck > 0)
        {
            nextCheck -= Clock.Delta;
            return;
        }
        nextCheck = checkEvery;
        if (!options.ContainsCenterOfPlayers(false)) return;
        OnConditionChanged(true, false);
        if (Enabled) check = Run(WaitForCenterToLeave());
    }

    IEnumerator<Wait> WaitForCenterToLeave()
    {
        for (bool isInside = true; isInside;)
        {
            isInside = options.ContainsCenterOfPlayers(true);
            yield return Wait.Seconds(checkEvery);
        }
        OnConditionChanged(false, false);
    }
}
