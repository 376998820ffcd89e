// A friend fights what is in the picture and lends a hand where the level asks for one; else he keeps near the nearest player.
// He never goes first: where a player hasn't been, he has no business.
public partial class PlayerIA
{
    const float Side = 5.5f, Apart = 4.5f;                        // units that he keeps from the player, and from the next friend
    const float OutOfReach = 9;                                 // units from a foe
    const float Slack = 3;                                      // units that a player may walk off until he follows
    const float SameFloor = 3;                                  // units of height
    const float Budged = 4, Patience = 4;                       // units, and seconds without getting on until he is fetched
    const float Leash = 24;                                     // units from the player, or from himself while he rests, to a foe
    const float LeftBehind = 14, RoomToDash = 18;               // units to the player, and of even ground, with which he dashes after him
    const float LongGlide = 40;                                 // units that a player flies until he is followed before he has landed
    const float LongStep = 14, Level = 8;                       // units that he flies and is followed at once, if what is below him is no higher or lower
    const float UnderLight = 24;                                // units to the ground on which he waits for a light: he who jumps at it is away again
    const float Errand = 110;                                   // units that he goes for others
    const float WorthAPower = 15;                               // life that foes near the player have left: two of them, or a strong one

    Vector2 stuckAt;
    float stuckFor;                                             // seconds
    float kickedAt;                                             // game time
    bool kicksOn;                                               // jumping is no way off, but makes him faster
    bool rests;

    /// Where he goes when nothing else is to be done: to where the nearest player stood last.
    public Vector2 Meeting { get; set; }

    /// He has something to do for a player, be it out of the picture.
    public bool IsHelping { get; private set; }

    /// Somebody has brought him: what he was after lies behind.
    public void ArriveBy()
    {
        guide?.Forget();
        BeginAsFriend();
        if (CurrentGraph != null && NearestPlayer().Is(out var player)) Meeting = PointNear(player.GetRigidPosition());
    }

    void BeginAsFriend() => (Meeting, stuckAt, stuckFor, rests, kickedAt) = (Place, Place, 0, false, 0);

    void KeepCompany()
    {
        bool isAfterSomething = true;
        IsHelping = false;
        var player = NearestPlayer();
        if (player != null) Meet(player);
        if (RidesAlong(player)) return;
        if (MindsHisLight(player)) return;
        if (inJumpZoneBehavior) JumpInZone();
        else if (IsHelping = FindLight(out var light)) GoTo(Footing.Landing(light, UnderLight) ?? light);
        else if (inAttackAIZone) StrikeAt(lastAttackZone.Transform.Position.X);
        else if (ClosestFoe(everywhere: false).Is(out var foe) && (MayStrike || DistanceTo(foe.GetPosition()) < Leash)) isAfterSomething = !KeepsOff(foe) && !Contend(foe.GetRigidPosition(), true, foe, minDistToMoveX);
        else if (IsHelping = FindErrand(out var place)) GoTo(place);
        else if (FindFruit(player, out var fruit)) GoTo(fruit);
        else isAfterSomething = Follow(player);
        Mind(isAfterSomething);
    }

    // Under who flies on over even ground he keeps up; over a gap he waits until the other has come down, or flies very far.
    void Meet(Custom2DController player)
    {
        var place = player.GetRigidPosition();
        float flown = MathF.Abs(place.X - Meeting.X);
        if (player.IsGrounded) Meeting = place;
        else if (flown > LongStep && PointNear(place) is var below && (flown > LongGlide || MathF.Abs(below.Y - Meeting.Y) < Level)) Meeting = below;
    }

    void StrikeAt(float x)
    {
        float side = Sign(x - Place.X);
        Inputs.SetInputValue(InputType.horizontal, side == controller.GetSpriteDirection() ? 0 : Turning * side);
        Inputs.SetInputValue(InputType.attack, true);
    }

    bool MayStrike => lastAttackType != NextAttack.none || lastAttackWas >= Rest;

    // A lone beetle isn't, but a crowd or a boss.
    bool IsPowerWorthIt()
    {
        if (!controller.IsAbilityAvailable(AbilityType.PowerUp) || controller.isTransformation || !EnemiesManager.singleton.Is(out var manager)) return false;
        float life = 0;
        foreach (var category in manager.GetAllEnemiesPerCategory())
            foreach (var fight in category.fightCompList)
                if (fight != null && fight.controller.Is(out var foe) && IsWorthIt(foe)) life += foe.HealthManager.CurrentLife;
        return life >= WorthAPower;
    }

    // Between two rows of blows he makes room for others: each at a distance of his own, and with an eye on the foe.
    bool KeepsOff(Custom2DController foe)
    {
        if (MayStrike) return false;
        float away = Place.X - foe.GetPosition().X, room = OutOfReach + Apart * Rank;
        bool isFar = MathF.Abs(away) > room - 1, isAtEdge = controller.NearCliff && Sign(away) == controller.GetSpriteDirection();
        Press(default, isFar || isAtEdge || controller.WallFront ? -Nudge * Sign(away) : Sign(away));
        return true;
    }

    int Rank => PlayerNetSpawner.AiPlayersControllers.IndexOf(controller);

    void GoTo(Vector2 place)
    {
        var step = GetNextTarget(place);
        Press(step.held, step.held.Stick);
        if (step.shouldDash) DashToward(step.newTarget - Place);
    }

    // Each behind the other, and right through the door at a level's end. Answers whether he has somewhere to go.
    bool Follow(Custom2DController player)
    {
        bool rides = player != null && player.GroundCheckComp.isOnPlatformMover;
        float room = rides || !PlayerNetSpawner.canSpawnPlayer ? 0 : Side + Apart * Rank;
        var way = Meeting - Place;
        if (Footing.Up.Y < 0 && controller.IsGrounded)
        {
            // No ways are laid on ceilings: straight after him.
            rests = MathF.Abs(way.X) < room + (rests ? Slack : 0);
            Press(default, rests ? 0 : Sign(way.X));
            return !rests;
        }
        if (guide is not null) guide.Ahead = IAGraph.WayAheadOf(player);
        var step = GetNextTarget(Meeting);
        if (guide is { Ahead: not null })
        {
            guide.Ahead = null;
            rests = false;
            Press(step.held, step.held.Stick);
            return true;
        }
        bool isNear = MathF.Abs(way.X) < room + (rests ? Slack : 0) && MathF.Abs(way.Y) < SameFloor && (guide.IsThere || guide.Way is { isWalk: true });
        rests = isNear && controller.IsGrounded && !guide.IsLeaping;
        if (rests) Press(default, Sign(way.X) == controller.GetSpriteDirection() ? 0 : Nudge * Sign(way.X));
        else Press(step.held, step.held.Stick);
        if (!rests && step.shouldDash) DashToward(step.newTarget - Place);
        else if (Footing.Up.Y > 0 && MathF.Abs(way.X) > LeftBehind && controller.IsGrounded && !controller.NearCliff && guide.Clear(Meeting, Place) > RoomToDash) Inputs.SetInputValue(InputType.dash, step.held.Stick);
        return !rests;
    }

    /// Up there one needs no ways: he goes straight for a foe, and between his blows keeps beside the player, each at a height of his own.
    public void FlyAlong(bool mayKick)
    {
        if (!active || type != IAType.Friend || controller == null) return;
        kicksOn = mayKick;
        guide?.Forget();
        if (IsHelping = FindLight(out var light, isFlying: true))
        {
            FlyTo(light);
            return;
        }
        if (MayStrike && ClosestFoe(everywhere: false).Is(out var foe))
        {
            var there = foe.GetRigidPosition() + foe.VisualCenterOffset - controller.VisualCenterOffset;
            if (Vector2.Distance(there, Place) > distanceHit / 2) FlyTo(there);
            else
            {
                FlyTo(Place with { Y = there.Y });
                StrikeMounted(foe);
            }
        }
        else if (NearestPlayer().Is(out var player))
        {
            var middle = player.GetRigidPosition();
            FlyTo(middle + new Vector2(Sign(Place.X - middle.X) * (Side + Apart * (Rank + 1)), Apart * (1 - Rank)));
        }
    }

    void StrikeMounted(Custom2DController foe)
    {
        PressAttack(GetNextAttack(0, foe));
        float side = Sign(foe.GetPosition().X - Place.X);
        Inputs.SetInputValue(InputType.horizontal, side == controller.GetSpriteDirection() ? 0 : Turning * side);
    }

    // Slower as he comes near. Who lags behind kicks his clock on, as players do.
    void FlyTo(Vector2 place)
    {
        const float near = 6, behind = 9, kicksEvery = 0.3f;        // units, and seconds
        var way = place - Place;
        bool kicks = kicksOn && way.Length() > behind && Clock.Now > kickedAt + kicksEvery;
        if (kicks) kickedAt = Clock.Now;
        Inputs.SetInputValue(InputType.jump, kicks);
        Inputs.SetInputValue(InputType.horizontal, MathF.Abs(way.X) < 1 ? 0 : Math.Clamp(way.X / near, -1, 1));
        Inputs.SetInputValue(InputType.vertical, MathF.Abs(way.Y) < 1 ? 0 : Math.Clamp(way.Y / near, -1, 1));
    }

    Custom2DController NearestPlayer()
    {
        Custom2DController nearest = null;
        foreach (var hero in PlayerNetSpawner.PlayedHeroes)
            if (hero != null && !hero.IsDead && (nearest == null || DistanceTo(hero.GetPosition()) < DistanceTo(nearest.GetPosition()))) nearest = hero;
        return nearest;
    }

    // Of a player who waits for him.
    bool FindLight(out Vector2 place, bool isFlying = false)
    {
        (place, float least) = (default, Errand);
        if (DeadSoul.AllAreHurriedOn) return false;             // it comes to him
        foreach (var soul in PlayerNetSpawner.DeadSouls)
            if (soul.CanBeRevived && PlayerNetSpawner.GetHardWareFromPlayer(soul.deadController) is { isAI: false, HasLivingCharacter: false }) Consider(soul.Transform.Position, ref place, ref least, isFlying);
        return least < Errand;
    }

    // Where the level asks for a blow, and nobody else is on his way.
    bool FindErrand(out Vector2 place)
    {
        (place, float least) = (default, Errand);
        AttackAIZone nearest = null;
        foreach (var zone in AttackAIZone.Open)
        {
            if (zone.Comer == this) zone.Comer = null;
            else if (zone.Comer != null && zone.Comer.active && zone.Comer.IsOnAndActive) continue;
            float before = least;
            Consider(zone.Transform.Position, ref place, ref least);
            if (least < before) nearest = zone;
        }
        if (nearest != null) nearest.Comer = this;
        return nearest != null;
    }

    void Consider(Vector3 at, ref Vector2 place, ref float least, bool isFlying = false)
    {
        if (DistanceTo(at) >= least || !isFlying && !currentGraph.Map.Leads(Place, at.Flat())) return;
        (place, least) = (at.Flat(), DistanceTo(at));
    }

    // Awake, to be hurt, in the picture, and near enough to the player: who goes on isn't left alone for a beetle.
    bool IsWorthIt(Custom2DController foe) => !foe.IsDead && !foe.isControlled && foe.Object.ActiveInHierarchy && foe.GetDamageReceiverActivated() && PlayerCamera.IsInCamera(foe.GetPosition())
        && (!NearestPlayer().Is(out var player) || MathF.Abs(foe.GetPosition().X - player.GetPosition().X) < Leash)
        && (controller.stateMachine.IsStateActive(StateNames.FlyMode) || currentGraph.Map.Leads(Place, foe.GetRigidPosition()));

    // Who doesn't get on is fetched; in a film nobody does.
    void Mind(bool isUnderWay)
    {
        if (!isUnderWay || CinematicManager.isInCinematic || Vector2.Distance(Place, stuckAt) > Budged) (stuckAt, stuckFor) = (Place, 0);
        else if ((stuckFor += Clock.Step) > Patience && PlayerCamera.singleton.Is(out var camera) && camera.Fetch(controller)) stuckFor = 0;
    }
}
