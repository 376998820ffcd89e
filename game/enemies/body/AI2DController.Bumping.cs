// Whether heroes bump into an enemy or pass through it.
public partial class AI2DController
{
    /// <summary>
    /// The pending wait for free space, kept so that it can be called off.
    /// </summary>
    Routine lastEnableCharacterColRoutine;

    /// <summary>
    /// If true, the body's own layer decides whether heroes bump into it; if false, the separate
    /// character colliders do, and the layer stays as it is.
    /// </summary>
    bool BumpsWithBody => !isControlled && !separatedPhysicAndCharacterCol;

    public void ApplyCharacterCollision()
    {
        if (BumpsWithBody) SetBodyLayer(Layers.CharacterCollision);
        else SwitchCharacterColliders(true);
    }

    public void RevertCharacterCollision()
    {
        // Comes first, or a wait still pending could later make the enemy solid again.
        lastEnableCharacterColRoutine.Stop();
        if (BumpsWithBody) SetBodyLayer(UseSecondaryGround ? Layers.SecondaryGroundCollider : Layers.Enemy);
        else SwitchCharacterColliders(false);
    }

    void SetBodyLayer(int layer)
    {
        if (physicCol == null) return;
        physicCol.Object.Layer = layer;
        foreach (var child in physicCol) child.Object.Layer = layer;
    }

    void SwitchCharacterColliders(bool on)
    {
        foreach (var each in CharacterCollider ?? [])
            if (each != null) each.Enabled = on;
    }

    public override void EnableCharacterCollider(bool enabled)
    {
        if (!characterCollider) return;
        if (enabled) ApplyCharacterCollision();
        else RevertCharacterCollision();
    }

    /// Switches the collider on as soon as nobody stands in it.
    public override void EnableCharacterColliderWhenPossible()
    {
        if (!characterCollider) return;
        RevertCharacterCollision();
        // Takes the last character collider, or else the last body collider; a null or empty list
        // matches neither pattern.
        var shape = CharacterCollider is [.., var own] ? own : PhysicColComp is [.., var body] ? body : null;
        if (shape == null) return;
        int others = isControlled ? Layers.CharacterCollision : Layers.PlayerCharacterCollision;
        lastEnableCharacterColRoutine = Run(TavikGameObject.ApplyActionIfCollisionIfNotTouchingLayer(shape, others, ApplyCharacterCollision));
    }

    public override void UpdateCharacterCollider()
    {
        // This only switches off, in the air; landing doesn't switch the colliders on again here.
        if (!BumpsWithBody && !IsGrounded) EnableCharacterCollider(false);
    }
}
