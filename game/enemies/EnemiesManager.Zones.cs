// The places beside the heroes from which enemies fight. They follow the heroes only once or twice a second, so enemies come after a hero instead of
// sticking to him.
public partial class EnemiesManager
{
    const int MostHeroesWithZones = 4;
    static readonly Vector2 KneeHigh = new(0, 2);               // units: the search for a wall begins this far above a hero's feet, and the search for a hole this far above a place beside him

    public float maxDistanceIsHole = 5;                         // units; if the ground is farther below a place, that is a hole

    readonly List<FightZonePerCategory> allFightZonesPerCategory = new();

    /// Returns null for a size without places, and before there are heroes.
    public FightZone[] GetFightZonePerCategory(EnemySizeType type)
    {
        foreach (var category in allFightZonesPerCategory)
            if (category.type == type) return category.fightZones;
        return null;
    }

    void DealOutZones(FightZonePerCategory category)
    {
        if (category.fightZones is { } dealt && AreUpToDate(dealt)) return;
        var zones = category.fightZones ??= new FightZone[2 * MostHeroesWithZones];
        for (int i = 0; i < zones.Length; i++)
        {
            var zone = zones[i] ??= new();
            var hero = OwnerOfZone(i);
            (zone.position, zone.enabled, zone.targetDirection) = (Vector2.Zero, false, i % 2 == 0 ? 1 : -1);
            (zone.associedPlayerController, zone.associedPlayer) = (hero, hero != null ? hero.Transform : null);
        }
    }

    Custom2DController OwnerOfZone(int index) => index / 2 < playersAndAiList.Count ? playersAndAiList[index / 2] : null;

    // `PlayerNetSpawner` asks for new places even when the heroes are still the same. Dealing them out again would then break up the fights.
    bool AreUpToDate(FightZone[] zones)
    {
        for (int i = 0; i < zones.Length; i++)
            if (zones[i].associedPlayerController != OwnerOfZone(i)) return false;
        return true;
    }

    IEnumerator<Wait> UpdateAllFightZone()
    {
        for (float pause = Dice.Shared.Float(0.5f, 1); ;)
        {
            foreach (var category in allFightZonesPerCategory) UpdateFightZones(category);
            yield return Wait.Seconds(pause);
        }
    }

    // Moves the places for enemies of this size back to the heroes. Places aren't updated while there are no enemies of their size.
    void UpdateZonesFor(EnemySizeType type)
    {
        foreach (var category in allFightZonesPerCategory)
            if (category.type == type) UpdateFightZones(category);
    }

    void UpdateFightZones(FightZonePerCategory category)
    {
        if (category.fightZones is not { } zones || ListOf(category.type).enemyList.Count == 0) return;
        var size = GetEnemySizeCategory(category.type);
        foreach (var zone in zones)
        {
            if (zone.associedPlayerController != null) PlaceZone(zone, size.rangeX);
            zone.enabled = zone.associedPlayerController != null && !Overlaps(zone, zones, size.rangeX) && !IsWalledOff(zone, size) && HasGround(zone);
        }
    }

    // A place too near another hero moves to the middle between the two heroes.
    void PlaceZone(FightZone zone, float range)
    {
        var hero = zone.associedPlayerController;
        zone.position = hero.GetRigidPosition() + Vector2.Transform(Vector2.UnitX, hero.GetRotation()) * (zone.targetDirection * range);
        foreach (var other in playersAndAiList)
        {
            if (other == null || other == hero || MathF.Abs(other.GetRootBonePosition().X - zone.position.X) >= range) continue;
            zone.position.X = (hero.GetRootBonePosition().X + other.GetRootBonePosition().X) / 2;
            return;
        }
    }

    static bool Overlaps(FightZone zone, FightZone[] zones, float range)
    {
        foreach (var other in zones)
            if (other != zone && other.enabled && MathF.Abs(other.position.X - zone.position.X) < range) return true;
        return false;
    }

    static bool IsWalledOff(FightZone zone, in EnemySizeCategory size)
    {
        float room = size.offsetFromEachOtherInWaitingZone + size.offsetFromPlayerInWaitingZone + size.offsetRecalibration;
        return Physics.RayCast(zone.associedPlayer.Position.Flat() + KneeHigh, new(zone.targetDirection, 0), room, LayerMask.Of(Layers.Ground), out var hit)
            && MathF.Acos(Math.Clamp(hit.Normal.Y, -1, 1)) * Angles.ToDegrees > GlobalGameParam.singleton.maxSlopeAngle;
    }

    bool HasGround(FightZone zone) => Physics.RayCast(zone.position + KneeHigh, -Vector2.UnitY, maxDistanceIsHole + KneeHigh.Y, LayerMask.Of(Layers.Ground), out _);
}
