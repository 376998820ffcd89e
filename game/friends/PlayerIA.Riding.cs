// A friend rides after whoever rides, strikes at who comes near, and gets off where the player does.
public partial class PlayerIA
{
    const float ToBeast = 60, MountsFrom = 6;                   // units to a beast that waits, and from where he leaps on
    const float Courtesy = 14;                                  // units between a beast and a player on foot: it is his
    const float Leaps = 8, Breast = 3.5f;                       // units before what bars the way, and over the ground, where he looks for it
    const float Knee = 1.2f, Muzzle = 4, Steep = 0.7f;          // a step before its paws is lower than that
    const float Depth = 10;                                     // units down to the ground: deeper ones are leapt
    const float LastLight = 4;                                  // seconds that his lantern still burns

    /// He leaps on the next beaten beast.
    public bool Mounts { get; private set; }

    // Answers whether he has to do with beasts now.
    bool RidesAlong(Custom2DController player)
    {
        Mounts = false;
        if (controller.isControlled)
        {
            if (player != null) Ride(player);
            return true;
        }
        if (player is not { isControlled: true } || !FindBeast(player).Is(out var beast)) return false;
        Mounts = controller.IsGrounded && Vector2.Distance(beast.GetRigidPosition(), Place) < MountsFrom;
        if (Mounts) Inputs.SetInputValue(InputType.grab, true);
        else GoTo(beast.GetRigidPosition());
        Mind(true);
        return true;
    }

    // Of the kind that the player rides.
    AI2DController FindBeast(Custom2DController player)
    {
        AI2DController nearest = null;
        if (player.Ai2DController is not { stateMachine: EnemyGroundControlledStateMachine, controllableType: var kind }) return null;
        foreach (var each in PlayerNetSpawner.EmptyControlledAndWaitingControllableControllers)
            if (each != null && each.Ai2DController is { CanBeCurrentlyControlledByPlayer: true } beast && beast.controllableType == kind && beast.Object.ActiveInHierarchy
                && DistanceTo(beast.GetPosition()) < (nearest == null ? ToBeast : DistanceTo(nearest.GetPosition())) && !IsAnothers(beast) && currentGraph.Map.Leads(Place, beast.GetRigidPosition())) nearest = beast;
        return nearest;
    }

    static bool IsAnothers(AI2DController beast)
    {
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && !hero.isControlled && !hero.IsDead && Vector2.Distance(hero.GetRigidPosition(), beast.GetRigidPosition()) < Courtesy) return true;
        return false;
    }

    // Paws need no ways: straight after him, and over what is between them.
    void Ride(Custom2DController player)
    {
        var way = player.GetRigidPosition() - Place;
        if (MayGetOff(player))
        {
            Inputs.SetInputValue(InputType.grab, true);
            return;
        }
        if (MayStrike && ClosestFoe(everywhere: false).Is(out var foe) && DistanceTo(foe.GetPosition()) < distanceHit)
        {
            StrikeMounted(foe);
            return;
        }
        float room = player.isControlled ? Side + Apart * Rank : 0, side = Sign(way.X);
        rests = controller.IsGrounded && MathF.Abs(way.X) < room + (rests ? Slack : 0);
        bool leaps = !rests && controller.IsGrounded && IsBarred(side, way);
        Inputs.SetInputValue(InputType.horizontal, rests ? 0 : side);
        Inputs.SetInputValue(InputType.jump, leaps);
        Inputs.SetInputValue(InputType.jumpHold, leaps || controller.IsJumping);
        if (!rests && !leaps && controller.IsGrounded && MathF.Abs(way.X) > room + LeftBehind) Inputs.SetInputValue(InputType.dash, side);
        Mind(!rests);
    }

    // Where he goes on by foot, or for a moment, so that the lantern burns anew.
    bool MayGetOff(Custom2DController player) => controller.IsGrounded && Footing.IsBelow(Place, out _)
        && (player.isControlled ? controller.stateMachine is EnemyGroundControlledStateMachine { baseStateC.TimeLeft: < LastLight } : player.IsGrounded && currentGraph.Map.Leads(Place, player.GetRigidPosition()));

    // What stands beyond the player is none of his business.
    bool IsBarred(float side, Vector2 way)
    {
        var ground = LayerMask.Of(controller.groundLayer);
        return Physics.RayCast(Place + new Vector2(0, Breast), new(side, 0), MathF.Min(Leaps, MathF.Abs(way.X)), ground, out _, triggers: false)
            || Physics.RayCast(Place + new Vector2(0, Knee), new(side, 0), Muzzle, ground, out var step, triggers: false) && MathF.Abs(step.Normal.X) > Steep
            || way.Y > -Depth && !Physics.RayCast(Place + new Vector2(3 * side, Breast), -Vector2.UnitY, Breast + Depth, ground, out _, triggers: false);
    }
}
