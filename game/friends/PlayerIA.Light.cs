// Under the roots, a light hangs above each hero on a thread. It holds the hero on webs, slings the hero up from them, and shoots.
public partial class PlayerIA
{
    const float PullTime = 0.9f, BlockedTime = 0.3f;                    // seconds that the friend pulls down to be slung up; seconds without progress after which the friend is slung up
    const float SlingHeight = 8, SlingDistance = 16;                    // the friend slings up to a player who is more than `SlingHeight` units higher and less than `SlingDistance` units to the side
    const float WebSearchDistance = 4, WebSearchDepth = 14, Down = 25;  // units that the friend looks for a web or ground: ahead; down while hanging; down before a leap
    const float ShotReach = 24, ShootTime = 0.8f;                       // units that the light's shots reach; seconds that a burst of shots lasts

    float pulledFor, blockedFor;                                // seconds
    float slungAt, shootsUntil;                                 // game time

    // Under the roots there are few ways to walk, so the friend goes straight to the player, or to a beaten player. Returns whether this friend has a light.
    bool TryMoveInUnderworld(Custom2DController player)
    {
        if (player == null || Hero == null || !Hero.underworldSoul.Is(out var light)) return false;
        IsHelping = FindBeatenPlayer(out var beaten, isFlying: true);
        var way = (IsHelping ? beaten : player.GetRigidPosition()) - Place;
        bool walks = false;
        if (light.isElasticJumping && Clock.Now > slungAt + BlockedTime) Dangle(light, way);
        else if (!controller.IsGrounded) Press(default, Sign(way.X));
        else if (!IsHelping && FindPrey(light, out var aim)) Shoot(aim);
        else if (isResting = MathF.Abs(way.X) < (IsHelping ? 1 : PlayerDistance + FriendSpacing * Rank + (isResting ? RestingSlack : 0))) Press(default, Sign(way.X) == controller.GetSpriteDirection() ? 0 : NudgingStickTilt * Sign(way.X));
        else if (controller.NearCliff && Sign(way.X) == controller.GetSpriteDirection()) LeapFromEdge(light, way);
        else
        {
            Press(default, Sign(way.X));
            walks = true;
        }
        TeleportIfStuck(walks);
        return true;
    }

    // Moves the friend along a web after the player. If the player is higher up, the light slings the friend up to him.
    void Dangle(SoulReferences light, Vector2 way)
    {
        float side = Sign(way.X);
        bool goesOn = MathF.Abs(way.X) > PlayerDistance + FriendSpacing * Rank && HasWebOrGroundAhead(light, side);
        blockedFor = goesOn && MathF.Abs(controller.RigidB2D.Velocity.X) < 2 ? blockedFor + Clock.Step : 0;
        bool isUp = way.Y > SlingHeight && (MathF.Abs(way.X) < SlingDistance || !goesOn || blockedFor > BlockedTime);
        if (!isUp && pulledFor == 0)
        {
            Press(default, goesOn ? side : 0);
            return;
        }
        pulledFor += Clock.Step;
        Inputs.SetInputValue(InputType.vertical, -1f);
        Inputs.SetInputValue(InputType.jump, !light.isPullingElastic);
        Inputs.SetInputValue(InputType.jumpHold, pulledFor < PullTime);
        if (pulledFor >= PullTime) (pulledFor, blockedFor, slungAt) = (0, 0, Clock.Now);
    }

    // Leaps only if there is a web or ground ahead. Otherwise the friend waits at the edge, and is brought to the player after a while off screen.
    void LeapFromEdge(SoulReferences light, Vector2 way)
    {
        float side = Sign(way.X);
        bool leaps = HasWebOrGroundAhead(light, 2 * side, Down);
        Press(new(leaps ? side : 0, false, leaps, leaps), leaps ? side : 0);
    }

    // Whether there is a web or ground ahead. A moving platform only counts if it is close: one farther away would be gone before the friend gets there.
    bool HasWebOrGroundAhead(SoulReferences light, float aside, float down = WebSearchDepth) =>
        FindWeb(light, WebSearchDistance * aside, out var web) && (web.Collider.Tag != GroundTags.MovingPlatform || FindWeb(light, Sign(aside), out _))
        || Physics.RayCast(Place + new Vector2(WebSearchDistance * aside, 2), -Vector2.UnitY, down, LayerMask.Of(controller.groundLayer), out _, triggers: false);

    static bool FindWeb(SoulReferences light, float aside, out Hit web) =>
        Physics.RayCast(light.Transform.Position.Flat() + new Vector2(aside, 2), -Vector2.UnitY, WebSearchDepth, LayerMask.Of(Layers.SoulGround), out web, triggers: false);

    // Finds a foe that the light can hit. Between bursts of shots, the friend rests.
    bool FindPrey(SoulReferences light, out Vector2 aim)
    {
        aim = default;
        if (Clock.Now > shootsUntil + PauseBetweenCombos) shootsUntil = Clock.Now + ShootTime;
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
