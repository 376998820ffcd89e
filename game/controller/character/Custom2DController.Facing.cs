// Looking left or right. Turning mirrors the whole character at once, with its colliders and probes. In a U-turn, an animation shows the turn.
public partial class Custom2DController
{
    const float MAX_PERFORMUTURN_TIME = 1;                      // seconds after which a requested U-turn is forgotten
    const float FlatStickTilt = 0.25f, LargestTurnThreshold = 0.9f;

    public override float GetSpriteDirection() => Transform.LocalScale.X > 0 ? 1 : -1;

    /// The side of the screen that the character looks to. Upside down on a ceiling, that is the opposite of its sprite's direction.
    public float Facing => WalkOnRoof() ? -GetSpriteDirection() : GetSpriteDirection();

    public float GetDirection() => Direction;
    public void SetCanFlipCharacter(bool val) => CanFlipCharacter = val;

    public void UpdateCanFlip()
    {
        if (NoCanFlipTime > 0) NoCanFlipTime -= Clock.Delta;
    }

    /// Turns the character round if it may turn now. Even a refused turn ends a running U-turn.
    public override void FlipCharacter(bool force)
    {
        if (force || CanFlipCharacter && NoCanFlipTime <= 0)
        {
            Mirror();
            foreach (var wall in Wallchecks)
                if (wall != null) wall.OnPhysicsStep();
            if (GroundCheckComp != null) GroundCheckComp.JustFlippedCharacter();
        }
        PerformUturn = 0;
    }

    // If the skeleton isn't baked into frames, only the skeleton, the colliders and `gameObjectsToFlip` are mirrored.
    void Mirror()
    {
        if (skeletonUtility == null || GlobalGameParam.singleton.newAnimSystem)
        {
            FlipScale();
            return;
        }
        Flip(Skeleton.Object);
        Flip(colliders);
        foreach (var each in gameObjectsToFlip) Flip(each);
    }

    static void Flip(SceneObject thing)
    {
        if (thing != null) thing.Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    /// Turns toward the stick when that is pushed far enough. With `verticalMin` a small push will do, unless it also points up or down.
    public virtual void MeshDirectionChoose(float horizontal, bool force, bool forceFlip, float minHorChangeRatio, bool verticalMin)
    {
        if (NoUturnTime > 0 && !force)
        {
            NoUturnTime -= Clock.Step;
            return;
        }
        if (!force && (!CanPerformUturn || LastHitWasStun)) return;

        float toTheBack = horizontal * -GetSpriteDirection();
        bool isFlat = inputHandler == null || MathF.Abs(inputHandler.data.vertical) < FlatStickTilt;
        bool wantsTurn = toTheBack > float.Min(LargestTurnThreshold, minHorizontalChangeSide * minHorChangeRatio) || verticalMin && isFlat && toTheBack > 0;
        if (horizontal == 0 || !wantsTurn || PerformUturn > 0 && !forceFlip) return;

        if (forceFlip || IsJumping || CurrentStateInfo.IsName("LandingHit") || CurrentStateInfo.IsName("Grabbed_Thrown")) FlipCharacter(force);
        else EffectivePerformUturn();
    }

    /// Starts the animation of a U-turn. The animation itself makes the character face the other way.
    public void EffectivePerformUturn()
    {
        PerformUturn = Clock.Now;
        if (Animator != null) Animator.SetTrigger("Uturn");
        OnPerformUturn();
    }

    public virtual void OnPerformUturn() { }
}
