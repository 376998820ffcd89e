// The winds that blow on the character. As long as there is any wind, the character counts as pushed.
public abstract partial class CustomBehavior
{
    protected readonly List<Wind> allWinds = new();

    public abstract void SetPushed(bool isPushed, Transform origin, bool disable);
    public abstract bool IsPushed();

    public void AddWind(Wind wind, Transform origin, bool disable)
    {
        if (IsDead) return;
        allWinds.AddUniqueList(wind);
        SetPushed(true, origin, disable);
    }

    public void RemoveWind(Wind wind)
    {
        allWinds.Remove(wind);
        allWinds.RemoveNull();
        if (allWinds.Count == 0) SetPushed(false, null, false);
    }

    public void RemoveAllWind()
    {
        allWinds.Clear();
        SetPushed(false, null, false);
    }

    public bool CanBePushedByWind(bool affectPlayers, bool affetEnemies, bool affectWindPushable) =>
        !IsDead && (GetIsPlayerOrControlled() ? affectPlayers : affetEnemies);

    public virtual void ReceiveForceFromWind(Vector2 force, bool massIndependent) => AddForceToRigidBody(ForceOfWind(force, massIndependent), false);

    protected Vector2 ForceOfWind(Vector2 force, bool massIndependent) => force * (massIndependent ? windForceRatio * RigidB2D.Mass : windForceRatio);
}
