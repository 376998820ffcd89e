// Under the roots his light hangs over him on a thread: it holds him on webs, slings him up from them, and shoots.
public partial class PlayerIA
{
    const float Pulls = 0.9f, HeldUp = 0.3f;                    // seconds
    const float Above = 8, Beside = 16;                         // units to a player on a bank: from there he slings himself after him
    const float Ahead = 4, Below = 14, Down = 25;               // units to where the next web or ground has to be
    const float ShotReach = 24, Shoots = 0.8f;                  // units, and seconds

    float pulledFor, heldUpFor;                                 // seconds
    float slungAt, shootsUntil;                                 // game time

    // Few ways lead there for feet alone: he goes straight after the player, or to one who waits for him. Answers whether he has a light.
    bool MindsHisLight(Custom2DController player)
    {
        if (player == null || Hero == null || !Hero.underworldSoul.Is(out var light)) return false;
        IsHelping = FindLight(out var beaten, isFlying: true);
        var way = (IsHelping ? beaten : player.GetRigidPosition()) - Place;
        bool walks = false;
        if (light.isElasticJumping && Clock.Now > slungAt + HeldUp) Dangle(light, way);
        else if (!controller.IsGrounded) Press(default, Sign(way.X));
        else if (!IsHelping && FindPrey(light, out var aim)) Shoot(aim);
        else if (rests = MathF.Abs(way.X) < (IsHelping ? 1 : Side + Apart * Rank + (rests ? Slack : 0))) Press(default, Sign(way.X) == controller.GetSpriteDirection() ? 0 : Nudge * Sign(way.X));
        else if (controller.NearCliff && Sign(way.X) == controller.GetSpriteDirection()) LeaveBank(light, way);
        else
        {
            Press(default, Sign(way.X));
            walks = true;
        }
        Mind(walks);
        return true;
    }

    // Along the web after the player, and up where it ends.
    void Dangle(SoulReferences light, Vector2 way)
    {
        float side = Sign(way.X);
        bool goesOn = MathF.Abs(way.X) > Side + Apart * Rank && HoldsAhead(light, side);
        heldUpFor = goesOn && MathF.Abs(controller.RigidB2D.Velocity.X) < 2 ? heldUpFor + Clock.Step : 0;
        bool isUp = way.Y > Above && (MathF.Abs(way.X) < Beside || !goesOn || heldUpFor > HeldUp);
        if (!isUp && pulledFor == 0)
        {
            Press(default, goesOn ? side : 0);
            return;
        }
        pulledFor += Clock.Step;
        Inputs.SetInputValue(InputType.vertical, -1f);
        Inputs.SetInputValue(InputType.jump, !light.isPullingElastic);
        Inputs.SetInputValue(InputType.jumpHold, pulledFor < Pulls);
        if (pulledFor >= Pulls) (pulledFor, heldUpFor, slungAt) = (0, 0, Clock.Now);
    }

    // Only where something waits for his light; else he stays, and is fetched.
    void LeaveBank(SoulReferences light, Vector2 way)
    {
        float side = Sign(way.X);
        bool leaps = HoldsAhead(light, 2 * side, Down);
        Press(new(leaps ? side : 0, false, leaps, leaps), leaps ? side : 0);
    }

    // Pods that travel have to lie close by: they are gone before he gets there.
    bool HoldsAhead(SoulReferences light, float aside, float down = Below) =>
        FindWeb(light, Ahead * aside, out var web) && (web.Collider.Tag != GroundTags.MovingPlatform || FindWeb(light, Sign(aside), out _))
        || Physics.RayCast(Place + new Vector2(Ahead * aside, 2), -Vector2.UnitY, down, LayerMask.Of(controller.groundLayer), out _, triggers: false);

    static bool FindWeb(SoulReferences light, float aside, out Hit web) =>
        Physics.RayCast(light.Transform.Position.Flat() + new Vector2(aside, 2), -Vector2.UnitY, Below, LayerMask.Of(Layers.SoulGround), out web, triggers: false);

    // What his light can hit, between two rests.
    bool FindPrey(SoulReferences light, out Vector2 aim)
    {
        aim = default;
        if (Clock.Now > shootsUntil + Rest) shootsUntil = Clock.Now + Shoots;
        if (Clock.Now > shootsUntil || !EnemiesManager.singleton.Is(out var manager)) return false;
        var from = light.Transform.Position.Flat();
        float least = ShotReach;
        foreach (var category in manager.GetAllEnemiesPerCategory())
            foreach (var fight in category.fightCompList)
            {
                if (fight == null || !fight.controller.Is(out var foe) || foe.IsDead || !foe.Object.ActiveInHierarchy || !foe.GetDamageReceiverActivated()) continue;
                var way = foe.GetRigidPosition() + foe.VisualCenterOffset - from;
                if (way.Length() >= least || Physics.RayCast(from, Unit(way), way.Length(), LayerMask.Of(controller.groundLayer), out _, triggers: false)) continue;
                (aim, least) = (Unit(way), way.Length());
            }
        return least < ShotReach;
    }

    void Shoot(Vector2 aim)
    {
        Inputs.SetInputValue(InputType.horizontal, aim.X);
        Inputs.SetInputValue(InputType.vertical, aim.Y);
        Inputs.SetInputValue(InputType.attack, true);
        Inputs.SetInputValue(InputType.attackHold, true);
    }
}
