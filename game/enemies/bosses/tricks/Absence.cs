/// Makes a character vanish: nobody sees him, bumps into him or hits him, and he neither falls nor drifts until he is back.
sealed class Absence
{
    Custom2DController who;
    Vector2 place;

    public bool IsOn => who != null;

    public void Begin(Custom2DController who)
    {
        (this.who, place) = (who, who.GetRigidPosition());
        who.HideAll(true);
        who.ForceShadowHidden(true);
        who.DisabledGravity = true;
        Hold();
    }

    /// Call it in each physics step.
    public void Hold()
    {
        if (who == null) return;
        who.NoGravityNextFrame = true;
        who.ResetForceToRigidBody();
        who.RigidB2D.Velocity = Vector2.Zero;
        who.SetPosition(place.WithZ(0));
    }

    public void MoveTo(Vector2 place)
    {
        this.place = place;
        Hold();
    }

    public void End()
    {
        if (who == null) return;
        who.ShowAll();
        who.ForceShadowHidden(false);
        who.DisabledGravity = who.NoGravityNextFrame = false;
        who.ResetGravityInertia();
        who = null;
    }

    /// Call it when a new life begins: that shows the character again anyway.
    public void Reset() => who = null;
}
