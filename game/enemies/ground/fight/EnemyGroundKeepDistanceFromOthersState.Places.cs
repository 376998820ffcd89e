// Where an enemy waits in line. Places are x values; null means that it stays where it is.
public partial class EnemyGroundKeepDistanceFromOthersState
{
    // Distances, as multiples of `PlaceTolerance`.
    const float OFFSET_MULTIPLIER_GO_TOWARDS_PLAYER = 1, OFFSET_MULTIPLIER_GO_FARFROM_PLAYER = 2, OFFSET_MULTIPLIER_CENTEROFPLAYERS = 5;
    const float OFFSET_MULTIPLIER_NOGO_ZONE = 3;                // least distance from a place to another hero, as a multiple of `DistanceFromHeroes`
    const float NOBODY_TOWARDS_PLAYER_DIST_RATIO = 5;           // how far ahead it looks for other enemies, as a multiple of `DistanceFromOthers`
    const float Overshoot = 1.5f;                               // the enemy aims this many times as far as it has to go, or it would slow down too early

    static readonly Enum AreYouMoving = EnemyStateMachineMessage.KeepDistanceFromOthersState_IsMovingFromCloseEnemies;

    float DistanceFromHeroes => sizeCategory.offsetFromPlayerInWaitingZone;
    float DistanceFromOthers => sizeCategory.offsetFromEachOtherInWaitingZone;
    float PlaceTolerance => sizeCategory.offsetRecalibration;

    float? ChoosePlace(Custom2DController hero)
    {
        if (hero == null) return PlaceToStepAsideTo(hero);
        var his = PlaceOf(hero);
        if (controller.GetDistanceToTarget(his) < DistanceFromHeroes) return PlaceToBackOffTo(his.X);
        if (!controller.IsGrounded || !IsNobodyToward(his.X) || NearestPlace(his.X) is not { } place) return PlaceToStepAsideTo(hero);
        return place + Sign(place - his.X) * OFFSET_MULTIPLIER_GO_TOWARDS_PLAYER * PlaceTolerance;
    }

    float? PlaceToBackOffTo(float hero)
    {
        if (NearestPlace(hero) is not { } place) return null;
        float way = place - Position.X;
        if (Sign(way) == hadWallAt || MathF.Abs(way) < PlaceTolerance) hadWallAt = 0;
        return Position.X + Overshoot * (way + Sign(way) * OFFSET_MULTIPLIER_GO_FARFROM_PLAYER * PlaceTolerance);
    }

    // If two enemies crowd each other, only one steps back, or forward if it knows that there is no room behind.
    float? PlaceToStepAsideTo(Custom2DController hero)
    {
        if (!FindCrowder().Is(out var other) || IsMovingAside(other) || IsBetweenHeroes()) return null;
        isMovingFromCloseEnemies = true;
        float back = -SideOf(hero != null ? PlaceOf(hero).X : other.Transform.Position.X);
        return Position.X + (back == hadWallAt ? -back : back) * Overshoot * DistanceFromOthers;
    }

    // Returns the nearest other enemy that stands too close. Flyers only count if this enemy flies too.
    EnemyFight FindCrowder()
    {
        EnemyFight nearest = null;
        var (me, place, least) = (Fight, Position, float.PositiveInfinity);
        foreach (var size in EnemiesManager.singleton.GetAllEnemiesPerCategory())
        {
            if (size.type == EnemySizeType.flying && me.enemySizeType != EnemySizeType.flying) continue;
            foreach (var other in size.fightCompList)
            {
                if (other == me || other == null) continue;
                float distance = Vector2.Distance(other.Transform.Position.Flat(), place);
                if (distance < least && distance < (DistanceFromOthers + other.enemySizeCategory.offsetFromEachOtherInWaitingZone) / 2) (nearest, least) = (other, distance);
            }
        }
        return nearest;
    }

    static bool IsMovingAside(EnemyFight other)
    {
        bool isMoving = false;
        if (other.controller.stateMachine.Is(out var machine)) machine.SendMessageToStateMachineRef(AreYouMoving, ref isMoving);
        return isMoving;
    }

    // Returns the nearest free place: each hero has one on either side.
    float? NearestPlace(float nearestHero)
    {
        float? nearest = null;
        foreach (var hero in controller.Heroes)
            for (int side = -1; side <= 1 && hero != null; side += 2)
            {
                float place = PlaceOf(hero).X + side * (DistanceFromHeroes + 2 * PlaceTolerance);
                if (IsBlockedOn(SideOf(place)) || Sign(place - nearestHero) == hadWallAt || IsSpoiltByOthers(place, hero)) continue;
                if (nearest is not { } best || MathF.Abs(place - Position.X) < MathF.Abs(best - Position.X)) nearest = place;
            }
        return nearest;
    }

    bool IsSpoiltByOthers(float place, Custom2DController owner)
    {
        foreach (var hero in controller.Heroes)
        {
            if (hero == owner || hero == null || PlaceOf(hero).X == PlaceOf(owner).X) continue;
            if (MathF.Abs(place - PlaceOf(hero).X) < OFFSET_MULTIPLIER_NOGO_ZONE * DistanceFromHeroes + 2 * PlaceTolerance || MathF.Abs(place - Position.X) > controller.maxDistanceVisibility) return true;
        }
        return false;
    }

    bool IsNobodyToward(float hero)
    {
        if (!Faces(hero)) return false;
        var (x, side) = (Position.X, SideOf(hero));
        foreach (var other in EnemiesManager.singleton.GetAllEnemies(false))
            if (other != null && (other.Transform.Position.X - x) * side is > 0 and var ahead && ahead < NOBODY_TOWARDS_PLAYER_DIST_RATIO * DistanceFromOthers) return false;
        return true;
    }

    // Halfway between two heroes, there is no way to step back.
    bool IsBetweenHeroes()
    {
        float left = float.NegativeInfinity, right = float.PositiveInfinity;
        foreach (var hero in controller.Heroes)
        {
            if (hero == null) continue;
            float x = PlaceOf(hero).X;
            if (x < Position.X) left = float.Max(left, x);
            if (x > Position.X) right = float.Min(right, x);
        }
        return MathF.Abs((left + right) / 2 - Position.X) < OFFSET_MULTIPLIER_CENTEROFPLAYERS * PlaceTolerance;
    }
}
