/// Makes a character vanish: nobody sees him, bumps into him or hits him, and he neither falls nor drifts until he is back.
sealed class Absence
{
    Custom2DController character;
    Vector2 place;

    public bool IsAway => character != null;

    public void Begin(Custom2DController who)
    {
        (this.character, place) = (who, who.GetRigidPosition());
        who.HideAll(true);
        who.ForceShadowHidden(true);
        who.DisabledGravity = true;
        Hold();
    }

    /// Call it in each physics step.
    public void Hold()
    {
        if (character == null) return;
        character.NoGravityNextFrame = true;
        character.ResetForceToRigidBody();
        character.RigidB2D.Velocity = Vector2.Zero;
        character.SetPosition(place.WithZ(0));
    }

    public void MoveTo(Vector2 place)
    {
        this.place = place;
        Hold();
    }

    public void End()
    {
        if (character == null) return;
        character.ShowAll();
        character.ForceShadowHidden(false);
        character.DisabledGravity = character.NoGravityNextFrame = false;
        character.ResetGravityInertia();
        character = null;
    }

    /// Forgets the character without showing him. Call it when he comes out of the pool, because he is then shown anyway.
    public void Reset() => character = null;
}
